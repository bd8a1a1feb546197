import type { Band } from './scores';

interface Magazine {
  name: string;
  says: Record<Band, string>;
}

/** From the strictest to the kindest. */
export const MAGAZINES: readonly Magazine[] = [
  {
    name: 'Sound Journal',
    says: {
      positive: 'Strong musical execution and a convincing artistic identity.',
      mixed: 'Promising ideas, with uneven execution holding the release back.',
      negative: 'The material needs stronger writing and more focused execution.',
    },
  },
  {
    name: 'The Record Desk',
    says: {
      positive: 'Well written, well played, and sure of what it wants to be.',
      mixed: 'The good parts are very good. They need better company.',
      negative: 'The writing comes first, and here it came last.',
    },
  },
  {
    name: 'Music Observer',
    says: {
      positive: 'We looked for a weak moment and ran out of music.',
      mixed: 'A fair result. A better team in the studio would lift it.',
      negative: 'There’s a voice here. It needs help with everything around it.',
    },
  },
  {
    name: 'Stereo Weekly',
    says: {
      positive: 'It sounds as good on a bus as it does on a big system.',
      mixed: 'Turn it up and it almost gets there.',
      negative: 'The mix hides what little there is to hear.',
    },
  },
  {
    name: 'Culture Notes',
    says: {
      positive: 'People will still talk about this one next year.',
      mixed: 'Likeable, honest, and not quite finished.',
      negative: 'We like the courage. The rest can be learned.',
    },
  },
];
