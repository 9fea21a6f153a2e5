import { useApolloClient } from '@apollo/client/react';
import type { SubmitAiFeedbackMutationVariables } from '@libs/data-access/generated/graphql';
import { MUTATION_SUBMIT_AI_FEEDBACK } from '@libs/data-access/operations/assistant';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { isOnline } from '@libs/platform/network/connectivity';
import { useRef, useState } from 'react';

/** `send` thanks the user once the server has it. It tells how it went, or nothing while another is on its way. */
export const useSendFeedback = () => {
  const client = useApolloClient();
  const [isSending, setSending] = useState(false);
  const isBusy = useRef(false);

  const send = async (variables: SubmitAiFeedbackMutationVariables) => {
    if (isBusy.current) return undefined;
    if (!isOnline()) return 'failed';
    isBusy.current = true;
    setSending(true);
    const isSent = await client.mutate({ mutation: MUTATION_SUBMIT_AI_FEEDBACK, variables }).then(
      () => true,
      () => false,
    );
    isBusy.current = false;
    setSending(false);
    if (!isSent) return 'failed';
    void showAlert('Thank you!', 'Your feedback helps us improve.');
    return 'sent';
  };
  return { send, isSending };
};
