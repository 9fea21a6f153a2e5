import { graphql } from '../generated';

export const QUERY_CONVERSATIONS = graphql(`
  query Conversations($limit: Int) {
    conversations(limit: $limit) {
      conversationId
      userId
      title
      createdAt
      lastUpdatedAt
    }
  }
`);

export const QUERY_CONVERSATION_HISTORY = graphql(`
  query ConversationHistory($conversationId: String!) {
    conversation(conversationId: $conversationId) {
      metadata {
        conversationId
        userId
        title
        createdAt
        lastUpdatedAt
      }
      messages {
        role
        content
        contextInfo {
          flowStationIds
          searchResults
          waterbodyUuids
          weatherCoordinates
        }
      }
    }
  }
`);

export const MUTATION_SUBMIT_CHAT_REQUEST = graphql(`
  mutation SubmitChatRequest(
    $clientRequestId: String!
    $userMessage: String!
    $conversationId: String
    $latitude: Float
    $longitude: Float
  ) {
    createChat(
      clientRequestId: $clientRequestId
      userMessage: $userMessage
      conversationId: $conversationId
      latitude: $latitude
      longitude: $longitude
    ) {
      message
      apiGatewayRequestId
    }
  }
`);

export const QUERY_POLL_CHAT_REQUEST = graphql(`
  query PollChatRequest($clientRequestId: String!) {
    pollChat(clientRequestId: $clientRequestId) {
      status
      message
      assistantMessage
      conversationId
      contextInfo {
        searchResults
        weatherCoordinates
        waterbodyUuids
        flowStationIds
      }
    }
  }
`);

export const MUTATION_DELETE_CONVERSATION = graphql(`
  mutation DeleteConversation($conversationId: String!) {
    deleteConversation(conversationId: $conversationId)
  }
`);

export const MUTATION_SUBMIT_AI_FEEDBACK = graphql(`
  mutation SubmitAiFeedback(
    $conversationId: String!
    $isPositiveOrNegative: Boolean
    $cannedFeedback: String
    $feedback: String
  ) {
    submitAiFeedback(
      conversationId: $conversationId
      isPositiveOrNegative: $isPositiveOrNegative
      cannedFeedback: $cannedFeedback
      feedback: $feedback
    )
  }
`);
