/*
 * Checks how the error of a failed save is sorted into a phase and cut down to a message, and that
 * a saved route reports the connection. The request errors come from a real Apollo client whose
 * link gives a prepared answer, so they have the shape that the client really rejects with.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from '@apollo/client';
import { recordedCalls } from '@libs/platform/services/recorder';
import { simulation } from '@libs/platform/simulator';

import { ampli } from '.';
import { deriveRouteSavePhase, fireRouteSavedWithOfflineFlag, routeSaveErrMessage } from './routeEvents';

/** What the client rejects with when a request ends so. */
const failedRequest = (answer: Observable<ApolloLink.Result>) =>
  new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => answer) })
    .mutate({ mutation: gql('mutation { createRoute }') })
    .catch((error: unknown) => error);
/**
 * The link itself fails, as when no answer arrives; `refused` does get an answer, but one that
 * holds GraphQL errors.
 */
const offline = new Observable<never>((observer) => observer.error(new TypeError('Failed to fetch')));
const refused = new Observable<ApolloLink.Result>((observer) => {
  // Two errors are sent, and the expected message is that of the first.
  observer.next({ errors: [{ message: 'No name' }, { message: 'No line' }] });
  observer.complete();
});

// The rows need finished errors, hence the awaits in the table. Long texts are cut, here from 500
// to 300 characters, and other objects become JSON. `JSON.stringify(undefined)` gives no text at
// all, so that case has a fixed one.
test.each([
  [new Error('createRoute returned null'), 'silent_null', 'createRoute returned null'],
  [new Error('Request timed out'), 'mutation_timeout', 'Request timed out'],
  [await failedRequest(offline), 'network', 'Failed to fetch'],
  [await failedRequest(refused), 'mutation', 'No name'],
  ['x'.repeat(500), 'mutation', 'x'.repeat(300)],
  [{ code: 7 }, 'mutation', '{"code":7}'],
  [undefined, 'mutation', '[unserializable]'],
])('%s: %s', (error, phase, message) => {
  expect(deriveRouteSavePhase(error)).toBe(phase);
  expect(routeSaveErrMessage(error)).toBe(message);
});

test('a saved route tells whether the phone was offline', () => {
  ampli.load({ environment: 'production' });
  simulation.setState({ online: false });
  fireRouteSavedWithOfflineFlag({ route_uuid: 'r1' });
  // Loading the plan is recorded as well, so the event is the last call, not the first.
  expect(recordedCalls('analytics').at(-1)!.args[0]).toEqual({
    event_type: 'route_saved',
    event_properties: { route_uuid: 'r1', is_offline: true },
  });
});
