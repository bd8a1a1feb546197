/*
 * Adds a small invented music catalogue to Vite's development and preview servers. The path of a
 * request decides whether it gets a cover, the details of one entry or the results of a search.
 * Ids are built from a release's number and a track's place, so a later request is answered by
 * reading the numbers back out of the id. Certain search words, and the lookup field of a release,
 * lead to failures on purpose instead of a normal answer.
 */
import { createReadStream } from 'node:fs';
import type { ServerResponse } from 'node:http';
import type { Connect, Plugin } from 'vite';
import { RELEASES, type Release } from './releases.ts';

/** The address that `.env.development` gives to the game. */
const ROOT = '/made-up-catalogue/';

/**
 * Answers like the public music catalogue and its cover archive, so that nobody who works on the game sends them
 * requests.
 */
export const madeUpCatalogue = (): Plugin => ({
  name: 'made-up-catalogue',
  // Without void, the hook would return the middleware stack, which is itself a function, and Vite
  // calls a function returned here as a second step of the setup.
  configureServer: ({ middlewares }) => void middlewares.use(ROOT, answer),
  configurePreviewServer: ({ middlewares }) => void middlewares.use(ROOT, answer),
});

const answer: Connect.SimpleHandleFunction = ({ url = '' }, response) => {
  const { pathname, searchParams } = new URL(url, 'http://localhost');
  // The root is already cut off here. "/ws/2/release/ID" loses its version and splits into ws,
  // release and ID, so that the id has the same place as in "/covers/release/ID/front-250".
  const [, service, entity = '', id = '', size] = pathname.replace('/ws/2/', '/ws/').split('/');
  if (service === 'covers') sendCover(response, id, size);
  else if (id) sendDetails(response, entity, id);
  else search(response, entity, searchParams.get('query') ?? '');
};

/**
 * A query such as artistname:"quill" is compared with artists, any other with titles. Both match
 * parts of a name and ignore case, so "kerosene" finds two recordings, one on each pressing.
 */
function search(response: ServerResponse, entity: string, query: string): void {
  const artist = /^artistname:"(.*)"$/.exec(query)?.[1];
  const wanted = (artist ?? query).toLowerCase();
  const isWanted = (name: string) => name.toLowerCase().includes(wanted);
  const entries =
    entity === 'release'
      ? RELEASES.filter((release) => isWanted(artist ? release.artist : release.title)).map(releaseEntry)
      : RELEASES.flatMap((release) =>
          release.tracks
            .map((title, place) => ({ title, entry: recordingEntry(release, place) }))
            .filter(({ title }) => isWanted(artist ? release.artist : title))
            .map(({ entry }) => entry),
        );
  // The words "late" and "twice" needn't match a title, so they get these fixed entries. With
  // "twice", each id appears two times in one answer.
  const all = entity === 'release' ? RELEASES.map(releaseEntry) : [recordingEntry(RELEASES[0]!, 0)];
  if (wanted === 'late') setTimeout(() => send(response, { [`${entity}s`]: all }), 2_500);
  else if (wanted === 'twice') send(response, { [`${entity}s`]: [...all, ...all] });
  else sendOr(wanted, response, { [`${entity}s`]: entries });
}

function sendDetails(response: ServerResponse, entity: string, id: string): void {
  const [at, track] = numbersOf(id);
  const release = RELEASES.find((each) => each.at === at);
  if (!release) {
    response.writeHead(404).end();
    return;
  }
  // Tracks are numbered from 1 in ids and from 0 in the list.
  const entry = entity === 'release' ? withTracks(release) : recordingEntry(release, track - 1);
  sendOr(release.lookup, response, entry);
}

function sendOr(fault: string | undefined, response: ServerResponse, answer: unknown): void {
  // The response stays open without an answer, so the request ends only when the other side gives
  // up.
  if (fault === 'hang') return;
  if (fault === 'busy') response.writeHead(503).end('{"error":"Slow down"}');
  else if (fault === 'nonsense') response.writeHead(200).end('<h1>It works!</h1>');
  else send(response, answer);
}

function send(response: ServerResponse, answer: unknown): void {
  response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(answer));
}

function sendCover(response: ServerResponse, id: string, size = ''): void {
  const [at] = numbersOf(id);
  const release = RELEASES.find((each) => each.at === at);
  // A missing size is an empty text, which fails the pattern and gets a 404 as well. Both sizes
  // get the same picture.
  if (!release || release.hasNoCover || !/^front-(250|500)$/.test(size)) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, { 'Content-Type': 'image/jpeg' });
  createReadStream(`public/assets/charts/charts(${at}).jpg`).pipe(response);
}

/** An id in the format of the catalogue, from the numbers of a release and of a track on it. */
const idOf = (at: number, track = 0): string =>
  `${String(at).padStart(8, '0')}-0000-4000-8000-${String(track).padStart(12, '0')}`;
/**
 * Reads back what the function above wrote: 3 and 2 from 00000003-0000-4000-8000-000000000002.
 * Text in another format can give NaN, which matches no release and so ends in a 404.
 */
const numbersOf = (id: string): [at: number, track: number] => [
  Number(id.slice(0, 8)),
  Number(id.slice(-12)),
];

/**
 * The 999 keeps an artist's id apart from those of the release and its tracks.
 */
const creditOf = ({ artist, at }: Release) => [
  {
    name: artist,
    joinphrase: '',
    artist: { id: idOf(at, 999), name: artist, country: 'GB', disambiguation: 'singer' },
  },
];

/**
 * Pressings share a release group: releases 1 and 2 have ids of their own, but both carry the
 * group id made from 1.
 */
const releaseEntry = (release: Release) => ({
  id: idOf(release.at),
  title: release.title,
  status: 'Official',
  date: release.date,
  country: 'GB',
  'artist-credit': creditOf(release),
  'release-group': { id: idOf(release.pressingOf ?? release.at), 'primary-type': release.type },
  'label-info': [{ label: { name: 'Lamplight' } }],
  genres: release.genre ? [{ name: release.genre, count: 3 }] : [],
});

/**
 * Only the details of a release have its tracks and tell whether there is a cover; entries in
 * search results lack both.
 */
const withTracks = (release: Release) => ({
  ...releaseEntry(release),
  'cover-art-archive': { front: !release.hasNoCover },
  media: [{ tracks: release.tracks.map((title, place) => ({ title, length: lengthOf(place) })) }],
});

const recordingEntry = (release: Release, place: number) => ({
  id: idOf(release.at, place + 1),
  title: release.tracks[place],
  length: lengthOf(place),
  'first-release-date': release.date,
  'artist-credit': creditOf(release),
  genres: release.genre ? [{ name: release.genre, count: 3 }] : [],
  releases: [releaseEntry(release)],
});

/**
 * Depends on the place alone, so a track has the same length in a search and in the details. The
 * third track, at place 2, gets 207000.
 */
const lengthOf = (place: number): number => 185_000 + place * 11_000;
