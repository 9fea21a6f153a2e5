import { useAction } from '@libs/common/app/useAction';
import { MaterialIcon } from '@libs/ui/icons';
import { ListDivider } from '@libs/ui/sheets/list/drawerListKit';
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { Pressable, Text, View } from 'react-native';

import { gaugeMetricKeys, lastUpdateOf, type Readings } from './section/gaugeMetrics';
import { WaterConditionsSection } from './section/WaterConditionsSection';

interface Props {
  stationName: string;
  flowData: Readings & { id: string; siteId?: string | null; agencyCode?: string | null };
  followed: boolean;
  openOnMap: () => void;
  /** It reports its own failures. */
  onFollow?: () => Promise<unknown>;
}

/** One gauge in a list of gauges. */
export const FlowStationCard = ({ stationName, flowData, followed, openOnMap, onFollow }: Props) => {
  const [follow, isBusy] = useAction(async () => onFollow?.().catch(() => undefined));
  const updated = lastUpdateOf(flowData);
  const hasAmount = gaugeMetricKeys.some((metric) => (flowData[metric]?.amount ?? null) !== null);
  return (
    <View className="gap-3 rounded-xl border border-border-neutral-04 bg-background-neutral-01 p-3">
      <View className="flex-row items-center gap-3">
        <View role="heading" className="flex-1">
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Open ${stationName} on the map`}
            onPress={openOnMap}
            className="gap-0.5 active:opacity-70"
          >
            <Text className="font-primary-600 text-16 text-text-neutral-01 capitalize">{stationName}</Text>
            <View className="flex-row justify-between gap-2">
              <Text className="shrink font-secondary text-13 text-text-neutral-03">
                {updated === undefined ? '' : `Updated: ${formatDistanceToNow(updated)} ago`}
              </Text>
              {followed && (
                <Text className="font-secondary-500 text-13 text-text-neutral-03">(Following)</Text>
              )}
            </View>
          </Pressable>
        </View>
        {!followed && onFollow && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Follow ${stationName}`}
            disabled={isBusy}
            hitSlop={10}
            onPress={() => void follow()}
            className="active:opacity-50"
          >
            <MaterialIcon
              name="add-circle-outline"
              size={28}
              className={isBusy ? 'text-text-neutral-04' : 'text-text-neutral-02'}
            />
          </Pressable>
        )}
      </View>
      {hasAmount && (
        <>
          <ListDivider />
          <WaterConditionsSection
            flowSiteId={flowData.id}
            siteId={flowData.siteId}
            agencyCode={flowData.agencyCode}
            currentFlowData={flowData}
          />
        </>
      )}
    </View>
  );
};
