import { useApolloClient } from '@apollo/client/react';
import { useAction } from '@libs/common/app/useAction';
import type { SubmitAiFeedbackMutationVariables } from '@libs/data-access/generated/graphql';
import { MUTATION_SUBMIT_AI_FEEDBACK } from '@libs/data-access/operations/assistant';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { isOnline } from '@libs/platform/network/connectivity';

/** `send` thanks the user once the server has it. It tells how it went, or nothing while another is on its way. */
export const useSendFeedback = () => {
  const client = useApolloClient();
  const [send, isSending] = useAction(async (variables: SubmitAiFeedbackMutationVariables) => {
    if (!isOnline()) return 'failed';
    try {
      await client.mutate({ mutation: MUTATION_SUBMIT_AI_FEEDBACK, variables });
    } catch {
      return 'failed';
    }
    void showAlert('Thank you!', 'Your feedback helps us improve.');
    return 'sent';
  });
  return { send, isSending };
};
