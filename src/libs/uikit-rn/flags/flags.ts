import AD from 'country-flag-icons/string/3x2/AD';
import AE from 'country-flag-icons/string/3x2/AE';
import AF from 'country-flag-icons/string/3x2/AF';
import AL from 'country-flag-icons/string/3x2/AL';
import AM from 'country-flag-icons/string/3x2/AM';
import AR from 'country-flag-icons/string/3x2/AR';
import AT from 'country-flag-icons/string/3x2/AT';
import AU from 'country-flag-icons/string/3x2/AU';
import AW from 'country-flag-icons/string/3x2/AW';
import AZ from 'country-flag-icons/string/3x2/AZ';
import BA from 'country-flag-icons/string/3x2/BA';
import BB from 'country-flag-icons/string/3x2/BB';
import BD from 'country-flag-icons/string/3x2/BD';
import BE from 'country-flag-icons/string/3x2/BE';
import BG from 'country-flag-icons/string/3x2/BG';
import BH from 'country-flag-icons/string/3x2/BH';
import BN from 'country-flag-icons/string/3x2/BN';
import BO from 'country-flag-icons/string/3x2/BO';
import BR from 'country-flag-icons/string/3x2/BR';
import BS from 'country-flag-icons/string/3x2/BS';
import BY from 'country-flag-icons/string/3x2/BY';
import BZ from 'country-flag-icons/string/3x2/BZ';
import CA from 'country-flag-icons/string/3x2/CA';
import CH from 'country-flag-icons/string/3x2/CH';
import CL from 'country-flag-icons/string/3x2/CL';
import CN from 'country-flag-icons/string/3x2/CN';
import CO from 'country-flag-icons/string/3x2/CO';
import CU from 'country-flag-icons/string/3x2/CU';
import CY from 'country-flag-icons/string/3x2/CY';
import CZ from 'country-flag-icons/string/3x2/CZ';
import DE from 'country-flag-icons/string/3x2/DE';
import DK from 'country-flag-icons/string/3x2/DK';
import DM from 'country-flag-icons/string/3x2/DM';
import DO from 'country-flag-icons/string/3x2/DO';
import EC from 'country-flag-icons/string/3x2/EC';
import EE from 'country-flag-icons/string/3x2/EE';
import EG from 'country-flag-icons/string/3x2/EG';
import ES from 'country-flag-icons/string/3x2/ES';
import FI from 'country-flag-icons/string/3x2/FI';
import FJ from 'country-flag-icons/string/3x2/FJ';
import FR from 'country-flag-icons/string/3x2/FR';
import GB from 'country-flag-icons/string/3x2/GB';
import GD from 'country-flag-icons/string/3x2/GD';
import GE from 'country-flag-icons/string/3x2/GE';
import GF from 'country-flag-icons/string/3x2/GF';
import GP from 'country-flag-icons/string/3x2/GP';
import GR from 'country-flag-icons/string/3x2/GR';
import GT from 'country-flag-icons/string/3x2/GT';
import GU from 'country-flag-icons/string/3x2/GU';
import HK from 'country-flag-icons/string/3x2/HK';
import HN from 'country-flag-icons/string/3x2/HN';
import HR from 'country-flag-icons/string/3x2/HR';
import HT from 'country-flag-icons/string/3x2/HT';
import HU from 'country-flag-icons/string/3x2/HU';
import ID from 'country-flag-icons/string/3x2/ID';
import IE from 'country-flag-icons/string/3x2/IE';
import IL from 'country-flag-icons/string/3x2/IL';
import IN from 'country-flag-icons/string/3x2/IN';
import IQ from 'country-flag-icons/string/3x2/IQ';
import IR from 'country-flag-icons/string/3x2/IR';
import IS from 'country-flag-icons/string/3x2/IS';
import IT from 'country-flag-icons/string/3x2/IT';
import JM from 'country-flag-icons/string/3x2/JM';
import JO from 'country-flag-icons/string/3x2/JO';
import JP from 'country-flag-icons/string/3x2/JP';
import KG from 'country-flag-icons/string/3x2/KG';
import KH from 'country-flag-icons/string/3x2/KH';
import KR from 'country-flag-icons/string/3x2/KR';
import KW from 'country-flag-icons/string/3x2/KW';
import KZ from 'country-flag-icons/string/3x2/KZ';
import LA from 'country-flag-icons/string/3x2/LA';
import LB from 'country-flag-icons/string/3x2/LB';
import LI from 'country-flag-icons/string/3x2/LI';
import LK from 'country-flag-icons/string/3x2/LK';
import LT from 'country-flag-icons/string/3x2/LT';
import LU from 'country-flag-icons/string/3x2/LU';
import LV from 'country-flag-icons/string/3x2/LV';
import MD from 'country-flag-icons/string/3x2/MD';
import ME from 'country-flag-icons/string/3x2/ME';
import MK from 'country-flag-icons/string/3x2/MK';
import MM from 'country-flag-icons/string/3x2/MM';
import MN from 'country-flag-icons/string/3x2/MN';
import MO from 'country-flag-icons/string/3x2/MO';
import MT from 'country-flag-icons/string/3x2/MT';
import MV from 'country-flag-icons/string/3x2/MV';
import MX from 'country-flag-icons/string/3x2/MX';
import MY from 'country-flag-icons/string/3x2/MY';
import NI from 'country-flag-icons/string/3x2/NI';
import NL from 'country-flag-icons/string/3x2/NL';
import NO from 'country-flag-icons/string/3x2/NO';
import NP from 'country-flag-icons/string/3x2/NP';
import NZ from 'country-flag-icons/string/3x2/NZ';
import OM from 'country-flag-icons/string/3x2/OM';
import PE from 'country-flag-icons/string/3x2/PE';
import PF from 'country-flag-icons/string/3x2/PF';
import PH from 'country-flag-icons/string/3x2/PH';
import PK from 'country-flag-icons/string/3x2/PK';
import PL from 'country-flag-icons/string/3x2/PL';
import PR from 'country-flag-icons/string/3x2/PR';
import PS from 'country-flag-icons/string/3x2/PS';
import PT from 'country-flag-icons/string/3x2/PT';
import PY from 'country-flag-icons/string/3x2/PY';
import QA from 'country-flag-icons/string/3x2/QA';
import RO from 'country-flag-icons/string/3x2/RO';
import RS from 'country-flag-icons/string/3x2/RS';
import RU from 'country-flag-icons/string/3x2/RU';
import SA from 'country-flag-icons/string/3x2/SA';
import SB from 'country-flag-icons/string/3x2/SB';
import SE from 'country-flag-icons/string/3x2/SE';
import SG from 'country-flag-icons/string/3x2/SG';
import SI from 'country-flag-icons/string/3x2/SI';
import SK from 'country-flag-icons/string/3x2/SK';
import SM from 'country-flag-icons/string/3x2/SM';
import SV from 'country-flag-icons/string/3x2/SV';
import SY from 'country-flag-icons/string/3x2/SY';
import TH from 'country-flag-icons/string/3x2/TH';
import TJ from 'country-flag-icons/string/3x2/TJ';
import TM from 'country-flag-icons/string/3x2/TM';
import TR from 'country-flag-icons/string/3x2/TR';
import TW from 'country-flag-icons/string/3x2/TW';
import UA from 'country-flag-icons/string/3x2/UA';
import US from 'country-flag-icons/string/3x2/US';
import UY from 'country-flag-icons/string/3x2/UY';
import UZ from 'country-flag-icons/string/3x2/UZ';
import VE from 'country-flag-icons/string/3x2/VE';
import VN from 'country-flag-icons/string/3x2/VN';

/** The flags for the phone input as SVG strings, keyed by ISO 3166-1 code. */
export const flags: Partial<Record<string, string>> = {
  ru: RU,
  kz: KZ,
  by: BY,
  ua: UA,
  af: AF,
  al: AL,
  ad: AD,
  ar: AR,
  am: AM,
  aw: AW,
  au: AU,
  at: AT,
  az: AZ,
  bs: BS,
  bh: BH,
  bd: BD,
  bb: BB,
  be: BE,
  bz: BZ,
  bo: BO,
  ba: BA,
  br: BR,
  bn: BN,
  bg: BG,
  kh: KH,
  ca: CA,
  cl: CL,
  cn: CN,
  co: CO,
  hr: HR,
  cu: CU,
  cy: CY,
  cz: CZ,
  dk: DK,
  dm: DM,
  do: DO,
  ec: EC,
  eg: EG,
  sv: SV,
  ee: EE,
  fj: FJ,
  fi: FI,
  fr: FR,
  gf: GF,
  pf: PF,
  ge: GE,
  de: DE,
  gr: GR,
  gd: GD,
  gp: GP,
  gu: GU,
  gt: GT,
  ht: HT,
  hn: HN,
  hk: HK,
  hu: HU,
  is: IS,
  in: IN,
  id: ID,
  ir: IR,
  iq: IQ,
  ie: IE,
  il: IL,
  it: IT,
  jm: JM,
  jp: JP,
  jo: JO,
  kw: KW,
  kg: KG,
  la: LA,
  lv: LV,
  lb: LB,
  li: LI,
  lt: LT,
  lu: LU,
  mo: MO,
  mk: MK,
  my: MY,
  mv: MV,
  mt: MT,
  mx: MX,
  md: MD,
  mn: MN,
  me: ME,
  mm: MM,
  np: NP,
  nl: NL,
  nz: NZ,
  ni: NI,
  no: NO,
  om: OM,
  pk: PK,
  ps: PS,
  py: PY,
  pe: PE,
  ph: PH,
  pl: PL,
  pt: PT,
  pr: PR,
  qa: QA,
  ro: RO,
  sm: SM,
  sa: SA,
  rs: RS,
  sg: SG,
  sk: SK,
  si: SI,
  sb: SB,
  kr: KR,
  es: ES,
  lk: LK,
  se: SE,
  ch: CH,
  sy: SY,
  tw: TW,
  tj: TJ,
  th: TH,
  tr: TR,
  tm: TM,
  ae: AE,
  gb: GB,
  us: US,
  uy: UY,
  uz: UZ,
  ve: VE,
  vn: VN,
};
