import { skipToken, useQuery } from '@apollo/client/react';
import { qmAmpli } from '@libs/data-access/ampli';
import { SHOP_FOR_VIEWER_QUERY } from '@libs/data-access/operations/shops';
import { Awaited } from '@libs/ui/display/Awaited';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { navigateToShopOnMap } from '@/shops/model/navigateToShopOnMap';
import { useShopParams } from '@/shops/model/routes';

import { ShopReportDetailView } from './ShopReportDetailView';

/** A report as everybody reads it. */
export const ShopReportDetailScreenContainer = () => {
  const {
    report: given,
    shopId,
    shopSlug,
    reportId,
    source = 'deeplink',
  } = useShopParams<'ShopReportDetail'>();
  const navigation = useNavigation();
  const { data, ...query } = useQuery(
    SHOP_FOR_VIEWER_QUERY,
    !given && reportId && (shopId || shopSlug)
      ? { variables: shopId ? { id: shopId } : { slug: shopSlug }, fetchPolicy: 'cache-and-network' }
      : skipToken,
  );
  const report = given ?? data?.shop?.reports.find(({ id }) => String(id) === String(reportId));

  const { uuid: waterUuid, name: waterName } = report?.waterbody ?? {};
  useLayoutEffect(() => {
    if (waterName) navigation.setOptions({ title: waterName });
  }, [navigation, waterName]);

  const reportUuid = report?.uuid;
  const shopUuid = report?.shop?.uuid;
  useEffect(() => {
    if (!reportUuid || !shopUuid) return;
    qmAmpli.shopReportDetailViewed({
      shop_uuid: shopUuid,
      shop_report_uuid: reportUuid,
      source,
      ...(waterUuid && { waterbody_uuid: waterUuid }),
    });
  }, [reportUuid, shopUuid, waterUuid, source]);

  if (!report)
    return (
      <Awaited what="this report" query={query} failedText="Could not load the report.">
        Report not found.
      </Awaited>
    );
  return <ShopReportDetailView report={report} onShopPress={() => navigateToShopOnMap(report.shop)} />;
};
