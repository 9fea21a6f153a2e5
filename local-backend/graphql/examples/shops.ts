import { crewOf, shopReports, shops } from '../data/shops';

const { id, slug, poiId, waterIds } = shops.all()[0]!;
const pending = crewOf(id).find(({ acceptedAt }) => !acceptedAt)!;
const report = { rating: 'GOOD', body: 'Fish low and slow.', hatches: null, outlook: null };

export const examples = {
  SHOP_QUERY: { id },
  SHOP_REPORTS_LIST_QUERY: { shopId: id, limit: 10, offset: 10 },
  SHOP_FOR_VIEWER_QUERY: { slug },
  SHOP_FOR_POI_QUERY: { poiId: Number(poiId) },
  SHOP_REPORTS_FOR_BODY_OF_WATER_QUERY: { bodyOfWaterId: waterIds[0] },
  UPDATE_SHOP_MUTATION: { input: { shopId: id, name: 'New name', bio: null, websiteUrl: null } },
  SET_SHOP_WATERBODIES_MUTATION: { shopId: id, waterbodyIds: ['3'] },
  INVITE_SHOP_CREW_MEMBER_MUTATION: { input: { shopId: id, email: 'new@guides.example' } },
  REMOVE_SHOP_CREW_MEMBER_MUTATION: { shopId: id, userId: '2' },
  ACCEPT_SHOP_CREW_INVITATION_MUTATION: { shopId: shops.all()[2]!.id },
  RESEND_SHOP_CREW_INVITE_MUTATION: { crewMemberId: pending.id },
  CREATE_SHOP_REPORT_MUTATION: { input: { ...report, shopId: id, waterbodyId: waterIds[0], crowding: null } },
  UPDATE_SHOP_REPORT_MUTATION: { input: { ...report, id: shopReports.all()[0]!.id } },
  DELETE_SHOP_REPORT_MUTATION: { id: shopReports.all()[0]!.id },
};
