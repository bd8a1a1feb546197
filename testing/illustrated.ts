/*
 * Builds one career record in which pictures sit in many different fields, at the top level and
 * deep inside lists and nested objects. The pictures come from picture() and are laid out in a
 * plain object, which career() then turns into a record together with the caller's own fields. A
 * few pictures are held in variables first, so that the same value can turn up in several places.
 */
import { businessDefaults } from '../src/core/record/business';
import type { Career } from '../src/core/record/career';
import { ownLabelDefaults } from '../src/core/record/own-label';
import { career, project, song } from './careers';
import { picture } from './picture';

/**
 * A career with a picture in every place that can hold one, next to paths, other values and pictures that are used
 * twice.
 */
export function illustratedCareer(fields: Partial<Career> = {}): Career {
  // The avatar returns as a song cover, in the first post and in the artist chart. The second
  // links the Instapic post and the Chirp post that have the same mediaKey, and the third serves a
  // video twice and Ada's edit twice.
  const [avatar, shared, still] = [picture(), picture(), picture()];
  // Kept apart because the charts need their ids. In hot100 the single appears twice under one id:
  // first with a picture of its own, then with the song's cover.
  const [single, album] = [song({ coverArt: picture() }), project({ coverArt: picture() })];
  const poster = picture();
  // Plain paths, null, false and an empty text stand between the pictures on purpose, as values
  // that are no picture. The font takes a picture's data and changes its type:
  // "data:image/png;base64,AA" would become "data:font/ttf;base64,AA".
  const pictures = {
    avatar,
    avatarMotion: picture(),
    platformAvatars: { soundify: picture(), chirp: 'path' },
    platformMotions: { soundify: picture(), chirp: false },
    profilePic: picture(),
    merchBannerImg: picture(),
    settings: { homeBgImage: picture() },
    songs: [single, song({ coverArt: avatar }), song({ coverArt: 'path' })],
    projects: [{ ...album, mates: [{ img: picture() }] }],
    videos: [{ id: 1, title: 'Video', views: 5, likes: 0, comments: [], cover: still, thumbnail: still }],
    merch: [
      { id: 1, image: picture(), designImg: picture(), labelImage: picture() },
      { id: 2, graphics: [7, 8].map((id) => ({ id, ref: id === 7 ? picture() : '' })) },
    ],
    movies: [{ id: 'film-1', title: 'Film', cover: poster, poster }],
    label: { ...businessDefaults().label, mates: [{ name: 'Ada', img: picture() }] },
    ownedLabel: {
      ...ownLabelDefaults(),
      roster: [{ name: 'Bo', img: picture() }],
      releases: [{ id: 'p1', cover: picture(), artistImg: picture() }],
      projects: [{ id: 'p2', cover: picture(), artistImg: picture() }],
    },
    myCommunity: { name: 'Tide Pool', img: picture(), members: 5, posts: [], restricted: false },
    soundifyUserPlaylists: [{ id: 'upl_1', name: 'Mine', songs: [], customCover: picture() }],
    ytPlaylists: [{ id: 'pl_1', title: 'Mine', cover: picture(), videoIds: [] }],
    yearWraps: [{ id: 2030, year: 2030, pfp: picture() }],
    instapicPosts: [{ id: 1, mediaKey: 'm', img: shared, images: [picture(), 'path', picture()] }],
    instapicStories: [{ id: 1, img: picture() }],
    tiktokVideos: [{ id: 1, cover: picture() }],
    posts: [
      { id: 1, mediaKey: 'm', postImg: shared, pfp: avatar },
      { id: 2, isPlayer: true, postImg: picture(), pfp: picture(), images: [picture()] },
      { id: 3, isPlayer: false, postImg: null, pfp: 'path' },
    ],
    tunixCustomFonts: [{ name: 'Own', data: picture().replace(/^[^;,]+/, 'data:font/ttf') }],
    magazineIssues: [{ id: 1, mediaKey: 'magazine_1', cover: picture() }],
    chartHistory: {
      hot100: [
        [
          { id: single.id, isPlayer: true, cover: picture() },
          { id: 'npc_1', cover: 'path' },
        ],
        [{ id: single.id, isPlayer: true, cover: single.coverArt }],
      ],
      top200: [[{ id: album.id, isPlayer: true, cover: album.coverArt }]],
      artists: [
        [
          { id: 'player', isPlayer: true, pic: avatar },
          { id: 'npc_2', pic: null },
        ],
      ],
    },
    npcEdits: {
      Ada: { orig: 'Ada', pic: still, obj: { name: 'Ada', pic: still } },
      Bo: { orig: 'Bo', deleted: true },
    },
  };
  // The cast lets entries with just a few of their fields pass the type check, so a misspelt field
  // name goes unreported too. The caller's fields come last and replace whole top-level keys:
  // passing songs drops all three songs here, while the charts still name the single's id.
  return career({ ...(pictures as object), ...fields });
}
