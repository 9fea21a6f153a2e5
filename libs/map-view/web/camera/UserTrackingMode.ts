/** As the phone's SDK names them. */
export const UserTrackingMode = {
  Follow: 'normal',
  FollowWithHeading: 'compass',
  FollowWithCourse: 'course',
} as const;
