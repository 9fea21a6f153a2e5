import { ampli } from '@libs/data-access/ampli';
import { AUTH_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { DialogHost } from '@libs/platform/dialogs/DialogHost';
import { pickDocument } from '@libs/platform/photos/pickers';
import { recordedCalls } from '@libs/platform/services/recorder';
import { fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';

import { handleUploadGeospatialFile } from './handleUploadGeospatialFile';

vi.mock('@libs/platform/photos/pickers', () => ({ pickDocument: vi.fn<typeof pickDocument>() }));

const successCallback = vi.fn<() => void>();
const server = vi.fn<(request?: RequestInit) => Promise<Response>>();

const Import = () => {
  const [toast, showToast] = useState<ReactNode>();
  const start = () => handleUploadGeospatialFile({ showToast, origin: 'saved_routes', successCallback });
  return (
    <>
      <button onClick={() => void start()}>Import</button>
      {toast}
    </>
  );
};

const startImport = (name = 'trip.gpx') => {
  vi.mocked(pickDocument).mockResolvedValue({ uri: 'data:,route', name, type: 'text/plain' });
  render(
    <>
      <Import />
      <DialogHost />
    </>,
  );
  fireEvent.click(screen.getByText('Import'));
};

ampli.load({ environment: 'production' });

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  // The picked file is read by its address, too.
  vi.stubGlobal('fetch', async (address: string, request?: RequestInit) =>
    address.endsWith('/spatial-upload') ? server(request) : new Response('route'),
  );
  server.mockReset().mockResolvedValue(new Response('', { status: 201 }));
  successCallback.mockReset();
  Storage.setItem(AUTH_KEY, 'token');
});

test('sends a confirmed file once, as the user who is signed in', async () => {
  startImport();
  expect(await screen.findByText('Upload trip.gpx?')).toBeTruthy();
  expect(server).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('OK'));

  expect(await screen.findByText('File uploaded successfully!')).toBeTruthy();
  expect(server).toHaveBeenCalledOnce();
  const { headers, body } = server.mock.lastCall![0]!;
  expect(headers).toEqual({ Authorization: 'token' });
  expect(((body as FormData).get('fileToUpload') as File).name).toBe('trip.gpx');
  expect(successCallback).toHaveBeenCalledOnce();
  expect(JSON.stringify(recordedCalls('analytics'))).toContain('"import_origin":"saved_routes"');
});

test('a cancelled file is not sent', async () => {
  startImport();
  fireEvent.click(await screen.findByText('Cancel'));
  expect(await screen.findByText('Upload cancelled')).toBeTruthy();
  expect(server).not.toHaveBeenCalled();
});

test.each(['notes.txt', 'route', 'trip.GPX'])('%s is no file of routes', async (name) => {
  startImport(name);
  expect(await screen.findByText('Unsupported file type')).toBeTruthy();
});

test.each([
  ['the server refuses', () => server.mockResolvedValue(new Response('no', { status: 400 }))],
  ['there is no network', () => server.mockRejectedValue(new TypeError('Failed to fetch'))],
  ['nobody is signed in', () => Storage.removeItem(AUTH_KEY)],
])('says so when %s', async (_, arrange) => {
  arrange();
  startImport();
  fireEvent.click(await screen.findByText('OK'));
  expect(await screen.findByText('Upload failed. Please try again.')).toBeTruthy();
  expect(successCallback).not.toHaveBeenCalled();
});
