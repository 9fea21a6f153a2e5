import { qmAmpli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Awaited } from '@libs/ui/display/Awaited';
import { Spinner } from '@libs/ui/display/Spinner';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList } from 'react-native';

import { useShopParams } from '@/shops/model/routes';
import { ReportRow } from '@/shops/parts/ReportRow';

import { useShopReports } from './useShopReports';

export const ShopAllReportsScreenContainer = () => {
  const { shopId = '', canAuthorReports } = useShopParams<'ShopAllReports'>();
  const navigation = useNavigation();
  const { shopUuid, reports, query, hasMore, loadMore } = useShopReports(shopId);
  const isOnline = useIsOnline();
  useEffect(() => {
    if (shopUuid) qmAmpli.shopAllReportsViewed({ shop_uuid: shopUuid });
  }, [shopUuid]);

  if (reports.length === 0)
    return (
      <Awaited
        what="the reports"
        query={query}
        failedText={errorText(query.error, 'Could not load reports.')}
      >
        No reports yet.
      </Awaited>
    );
  const edit = (reportId: string) => navigation.navigate('ShopReportEditor', { shopId, reportId });
  return (
    <FlatList
      testID="shopReports"
      tabIndex={0}
      data={reports}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ReportRow
          report={item}
          verb="Open"
          onPress={canAuthorReports ? edit : undefined}
          className="rounded-xl bg-background-neutral-03"
        />
      )}
      contentContainerClassName="w-full max-w-180 gap-2 self-center p-4"
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={hasMore && isOnline ? <Spinner className="p-4" /> : null}
    />
  );
};
