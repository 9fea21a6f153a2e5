import { ApprovedTag, PendingTag, RejectedTag } from './StatusTag';

/** How the review of a route or waypoint stands; nothing for a private one. */
export const ReviewTag = ({ status }: { status?: string | null }) => {
  if (status === 'A') return <ApprovedTag text="Approved" />;
  if (status === 'R') return <RejectedTag text="Rejected" />;
  return status === 'P' ? <PendingTag text="Pending approval" /> : null;
};
