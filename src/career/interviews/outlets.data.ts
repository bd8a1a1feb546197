import type { InterviewOutlet } from './record';

/** The outlets for interviews. Invitations store a copy, so careers contain this data. */
export const INTERVIEW_OUTLETS: readonly [InterviewOutlet, ...InterviewOutlet[]] = [
  {
    id: 'local_radio',
    name: 'Local FM',
    type: 'Radio',
    size: 'Small',
    icon: 'fa-microphone-lines',
    color: 'text-blue-400',
  },
  {
    id: 'blog',
    name: 'HipHopDaily Blog',
    type: 'Online',
    size: 'Small',
    icon: 'fa-keyboard',
    color: 'text-green-400',
  },
  {
    id: 'podcast',
    name: 'The Chill Podcast',
    type: 'Podcast',
    size: 'Medium',
    icon: 'fa-headphones',
    color: 'text-purple-400',
  },
  {
    id: 'magazine',
    name: 'NOIR Feature',
    type: 'Print',
    size: 'Large',
    icon: 'fa-book-open',
    color: 'text-pink-400',
  },
  {
    id: 'tv_show',
    name: 'Late Night TV',
    type: 'TV',
    size: 'Large',
    icon: 'fa-tv',
    color: 'text-yellow-400',
  },
  {
    id: 'hot_ones',
    name: 'Spicy Wings Show',
    type: 'Web',
    size: 'Viral',
    icon: 'fa-pepper-hot',
    color: 'text-red-500',
  },
];
