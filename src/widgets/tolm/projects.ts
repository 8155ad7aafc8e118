// The branches that can be searched, with the codes of the search service.
/** This branch's screens call services "subjects". */
export const VR = 'vr';
export const MSTR = 'mstr';
export const KRST = 'krst';
export const VET = 'vet';
export const BKJR = 'bkjr';
export const ITFL = 'itfl';
export const AVTO = 'avto';
export const DMSTF = 'dmstf';
export const TREDA = 'treda';
export const SPRT = 'sprt';
export const RAZNOE = 'raznoe';

export const KNOWN_PROJECTS = [VR, MSTR, KRST, VET, BKJR, ITFL, AVTO, DMSTF, TREDA, SPRT, RAZNOE];
