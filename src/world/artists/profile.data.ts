/*
 * The tables from which the profiles of invented artists are put together. Famous handles have a
 * fixed genre, while city, label and bio are picked by a draw from the name, modulo the length of
 * the list. Adding, removing or moving an entry in those lists therefore changes the profiles of
 * existing artists.
 */
import { names } from '../../data/names';

/** What the best-known artists are famous for, by handle. */
const HANDLES_OF_GENRE: Record<string, readonly string[]> = {
  Pop: names`
    ElliotMarchetti, ScarletArdane, CamilaFerrow, NiccoRavello, OdetteFarowe, JuliettMaren, BelamyRue,
    HannaWesterlo, BennetAshdown, GlassAvenue, RubyKestrel, AnikaSolvane`,
  'Hip-Hop': names`
    GrandMarshalTee, DeaconKnox, RuffusSterling, ProfesorBrass, MCAlder, Tariqo, KidSovereign,
    RomanCashmere, CosmoFreight, ReloVaughn`,
  Afrobeats: names`
    AdaezeBlue, TobenaSky, Femzo, AyoLekki, EfuaSunrise`,
  'R&B': names`
    DelfineMonteith, IsaiahMeriday, CorinaTull`,
  Reggaeton: names`
    DonMalecon, BabyCanela, JoaquindelRayo`,
  Indie: names`
    SoftMeridian`,
  'UK Rap': names`
    RegieWharf`,
  Grime: names`
    NineElms`,
  'Latin Pop': names`
    RaffaelaCienfuegos`,
};

/**
 * Turned round for lookup by handle. If a handle stood under two genres, the later one would win.
 */
export const NPC_GENRE_MAP: ReadonlyMap<string, string> = new Map(
  Object.entries(HANDLES_OF_GENRE).flatMap(([genre, handles]) =>
    handles.map((handle): [string, string] => [handle, genre]),
  ),
);

/** The handles of the most successful artists. */
export const NPC_VERIFIED_TIER1: ReadonlySet<string> = new Set([
  ...NPC_GENRE_MAP.keys(),
  ...names`
    HarbourRiot, MateoBrandvik, TheCopperWolves, MonetAmbrose, NineLanterns, JetMarquis, PennyArcadia,
    ImogenTarow, Halogenik, StaticCathedral, TamsinOduya, SimoneAderley`,
]);

/**
 * Picked by draw 2. For "abc" it is 1,397,655,911, which leaves 1 modulo 10, so New York.
 */
export const NPC_CITIES = names`
  Los Angeles, New York, Atlanta, London, Lagos, Toronto, Miami, Houston, Chicago, Paris`;

export const NPC_LABELS = names`
  Parliament Hill Records, Intermezzo, Colonnade, Saltline, Big Ledger, Marlowe & Daughters, Saga, ROA,
  Rotunda`;

/**
 * Each placeholder is filled in only once per template, so it must not be repeated within one. A
 * bio that starts with "Independent" also makes the profile's label "Independent", unless the
 * player's own label has signed the artist.
 */
export const NPC_BIO_TEMPLATES: readonly string[] = [
  '{genre} artist. {city}.',
  'Multi-platinum recording artist.',
  '{genre} | {city}',
  'Award-winning artist. New music soon.',
  'Making music that matters. {genre}.',
  'Signed to {label}. {genre} artist.',
  'Independent. {genre}. {city}.',
  'Gramophone-nominated {genre} artist.',
  '{city} bred. World fed. {genre}.',
  'The voice of a generation. {genre}.',
  'Tally charting {genre} artist.',
  'Platinum certified. More coming.',
  'Just making what feels right. {genre}.',
  'Built different. {genre} artist.',
  'New era loading. Stay tuned.',
];
