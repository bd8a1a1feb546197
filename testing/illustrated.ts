import type { Career } from '../src/core/record/career';
import { career, project, song } from './careers';
import { picture } from './picture';

/**
 * A career with a picture in every place that can hold one, next to paths, other values and pictures that are used
 * twice.
 */
export function illustratedCareer(fields: Partial<Career> = {}): Career {
  const [avatar, shared, still] = [picture(), picture(), picture()];
  const [single, album] = [song({ coverArt: picture() }), project({ coverArt: picture() })];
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
    merch: [{ id: 1, image: picture(), designImg: picture(), labelImage: picture() }],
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
  return career({ ...(pictures as object), ...fields });
}
