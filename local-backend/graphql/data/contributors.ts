import { comments } from './comments';
import { newestFirst } from './dates';
import { users } from './users';
import type { Water } from './waters';
import { hazardData, isHazard, waypoints } from './waypoints';

/** What users left on a water. */
export const contributionsTo = ({ id }: Water) => ({
  comments: comments.all().filter(({ waterId }) => String(waterId) === id),
  hazards: waypoints
    .all()
    .filter((waypoint) => isHazard(waypoint) && hazardData(waypoint).waterBodyId === id),
});

/** Who left something on a water, the latest first. */
export const contributorsTo = (water: Water) => {
  const { comments: notes, hazards } = contributionsTo(water);
  const latest = newestFirst([...notes, ...hazards]);
  const owners = [...new Set(latest.map(({ owner }) => owner))];
  return owners.flatMap((uuid) => {
    const user = users.find(uuid);
    if (!user) return [];
    const isTheirs = ({ owner }: { owner?: string }) => owner === uuid;
    const last = latest.find(isTheirs)!;
    return {
      user,
      commentsOnWater: notes.filter(isTheirs).length,
      hazardsOnWater: hazards.filter(isTheirs).length,
      totalComments: comments.of(user).length,
      recentActivityType: 'type' in last ? 'hazard' : 'comment',
      activityDate: last.createdOn,
    };
  });
};
