import { useShopParams } from '@/shops/model/routes';
import { useShop } from '@/shops/model/useShop';
import { PageNotice } from '@/shops/parts/PageNotice';

import { EditShopScreenView } from './EditShopScreenView';
import { useSaveShop } from './useSaveShop';

export const EditShopScreenContainer = () => {
  const { shop, loading, hasFailed, problem, refetch } = useShop(
    useShopParams<'EditShop'>().shopId,
    'cache-first',
  );
  const { save, saving } = useSaveShop();
  if (!shop) return <PageNotice loading={loading} text={problem} retry={hasFailed && refetch} />;
  return <EditShopScreenView shop={shop} saving={saving} onSave={(profile) => save(shop, profile)} />;
};
