import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { claims, type PartnerBrand, partnerBrands as all } from '../data/partnerBrands';
import type { User } from '../data/users';

/** One code a member: asking again gives the same. */
const codeFor = (user: User, { uuid, codes }: PartnerBrand) => {
  const claimed = claims.of(user).find(({ brandUuid }) => brandUuid === uuid);
  if (claimed) return { code: claimed.code, alreadyClaimed: true, poolExhausted: false };
  const [code, ...others] = codes;
  if (code === undefined) return { alreadyClaimed: false, poolExhausted: true };
  claims.save(user, { uuid: randomUUID(), brandUuid: uuid, code }, {});
  all.put({ ...all.find(uuid)!, codes: others });
  return { code, alreadyClaimed: false, poolExhausted: false };
};

export const partnerBrands: Resolvers = {
  Query: {
    partnerBrands: () => all.all().toSorted((a, b) => a.sortOrder - b.sortOrder),
    partnerBrand: (_, { slug }) => all.all().find((brand) => brand.slug === slug),
  },
  Mutation: {
    redeemPartnerBenefit(_, { brandUuid }, { me }) {
      const user = me();
      const brand = all.find(brandUuid);
      if (!brand) throw new Error('brand not found');
      const { mechanic, url, websiteUrl, codes } = brand;
      const result = { brandUuid, mechanic, websiteUrl, alreadyClaimed: false, poolExhausted: false };
      if (mechanic === 'REDEMPTION_LINK') return { ...result, url };
      if (mechanic === 'SHARED_CODE') return { ...result, code: codes[0] };
      return { ...result, ...codeFor(user, brand) };
    },
  },
};
