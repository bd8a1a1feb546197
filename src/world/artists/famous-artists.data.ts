/*
 * Two sets of handles that decide how far an invented artist reaches. The reach tier is first
 * looked up in the booking roster, then here among the superstars, then among the majors, and
 * otherwise drawn from the name. A handle must match exactly, capitals included, which is why
 * other spellings have entries of their own.
 */
import { names } from '../../data/names';

/** The handles of the biggest artists. Most have two spellings. */
export const NPC_SUPERSTAR_NAMES: ReadonlySet<string> = new Set(names`
  ElliotMarchetti, ElliottMarchetti, ScarletArdane, ScarlettArdane, CamilaFerrow, CamillaFerrow,
  NiccoRavello, NicoRavello, OdetteFarowe, OdetteFarrowe, DelfineMonteith, DelphineMonteith, JuliettMaren,
  JulietMaren, BelamyRue, BellamyRue, GlassAvenue, GLASSAVENUE, HarbourRiot, HarborRiot,
  RaffaelaCienfuegos, RafaelaCienfuegos, MateoBrandvik, MatteoBrandvik, HannaWesterlo, HanaWesterlo,
  TheCopperWolves, TheCopperwolves, BennetAshdown, BennettAshdown, MonetAmbrose, MonétAmbrose`);

/**
 * The superstars are searched first, so a handle in both sets would never count as major. The test
 * of the name lists expects no overlap.
 */
export const NPC_MAJOR_NAMES: ReadonlySet<string> = new Set(names`
  CorinaTull, CorinnaTull, Tariqo, TARIQO, KidSovereign, KiddSovereign, RomanCashmere, RomanCa$hmere,
  CosmoFreight, KosmoFreight, ReloVaughn, RelloVaughn, NineLanterns, 9Lanterns, JetMarquis, JettMarquis,
  RubyKestrel, RubyKestrell, AnikaSolvane, AnnikaSolvane, PennyArcadia, PennyArcadia!, ImogenTarow,
  ImogenTarrow, Halogenik, HALOGENIK, StaticCathedral, StatikCathedral, TamsinOduya, TamsynOduya,
  SimoneAderley, SimoneAdderley, RegieWharf, ReggieWharf, AdaezeBlue, AdaezeBleu, TobenaSky, TobennaSky,
  JoaquindelRayo, JoaquíndelRayo, WrenHalowick, WrenHallowick, MillaCorrivane, MilaCorrivane, DexCarbon,
  DexxCarbon, JerelWhitlow, JerrellWhitlow`);
