import { names } from './names';

/** All genres. Don't change the order: profiles of invented artists choose genres by position. */
export const MASTER_GENRES = names`
  Hip-Hop, Pop, R&B, Electronic, Latin, Rock, Trap, Drill, Afrobeats, Alternative, Indie, Jazz, Amapiano,
  Afro-Pop, Afro-Fusion, Alté, Dancehall, Reggae, Reggaeton, Latin Pop, Bachata, Salsa, K-Pop, J-Pop, Country,
  Country Pop, Folk, Folk Pop, Soul, Neo-Soul, Funk, Disco, House, Deep House, Techno, Trance, Drum and Bass,
  Dubstep, UK Garage, Grime, UK Rap, Punk, Pop Punk, Metal, Gospel, Classical, Orchestral, Ambient, Lo-fi,
  Hyperpop, Jersey Club`;
