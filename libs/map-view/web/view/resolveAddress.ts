import { mapSettings } from '../settings';

const SCHEME = 'mapbox://';

/** The vendor's `mapbox://` addresses as addresses of its web services, or of the local backend. */
export const resolveAddress = (address: string): string => {
  if (!address.startsWith(SCHEME)) return address;
  const { api, token } = mapSettings();
  const path = address.slice(SCHEME.length);
  const sprite = /^sprites\/([^@.]+)(.*)$/.exec(path);
  let resolved = `${api}/v4/${path}.json`;
  if (sprite) resolved = `${api}/styles/v1/${sprite[1]}/sprite${sprite[2]}`;
  else if (path.startsWith('styles/')) resolved = `${api}/styles/v1/${path.slice('styles/'.length)}`;
  else if (path.startsWith('fonts/')) resolved = `${api}/fonts/v1/${path.slice('fonts/'.length)}`;
  return token ? `${resolved}${resolved.includes('?') ? '&' : '?'}access_token=${token}` : resolved;
};
