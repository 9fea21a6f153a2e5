import { useShopParams } from '@/shops/model/routes';
import { useShop } from '@/shops/model/useShop';
import { MissingShop } from '@/shops/parts/MissingShop';

import { EditShopScreenView } from './EditShopScreenView';
import { useSaveShop } from './useSaveShop';

export const EditShopScreenContainer = () => {
  const { shop, query } = useShop(useShopParams<'EditShop'>().shopId, 'cache-first');
  const { save, saving } = useSaveShop();
  if (!shop) return <MissingShop query={query} />;
  return <EditShopScreenView shop={shop} saving={saving} onSave={(profile) => save(shop, profile)} />;
};
