/** Each inverse divides by its constant, so that a value comes back as it was. */
export const fToC = (f: number) => ((f - 32) * 5) / 9;
export const cToF = (c: number) => (c * 9) / 5 + 32;
export const miToKm = (mi: number) => mi * 1.609344;
export const kmToMi = (km: number) => km / 1.609344;
export const inToCm = (inches: number) => inches * 2.54;
export const cmToIn = (cm: number) => cm / 2.54;
export const ftToM = (ft: number) => ft * 0.3048;
export const mToFt = (m: number) => m / 0.3048;
export const lbToKg = (lb: number) => lb * 0.45359237;
export const kgToLb = (kg: number) => kg / 0.45359237;
export const ozToG = (oz: number) => oz * 28.349523125;
export const gToOz = (g: number) => g / 28.349523125;
export const ozToKg = (oz: number) => (oz * 28.349523125) / 1000;
export const kgToOz = (kg: number) => (kg * 1000) / 28.349523125;
export const mphToKmh = (mph: number) => mph * 1.609344;
export const kmhToMph = (kmh: number) => kmh / 1.609344;
export const cfsToCms = (cfs: number) => cfs * 0.028316846592;
export const cmsToCfs = (cms: number) => cms / 0.028316846592;
export const inHgToMbar = (inHg: number) => inHg * 33.8638866667;
export const mbarToInHg = (mbar: number) => mbar / 33.8638866667;
export const inToMm = (inches: number) => inches * 25.4;
export const mmToIn = (mm: number) => mm / 25.4;

export function sqKmToSqMi(area: number): number;
export function sqKmToSqMi(area: number, decimals: number): string;
export function sqKmToSqMi(area: number, decimals?: number) {
  const squareMiles = area * 0.386102;
  return decimals === undefined ? squareMiles : squareMiles.toFixed(decimals);
}

export const convertInchesToFeet = (inches: number) => {
  const rest = inches % 12;
  return { ft: Math.floor(inches / 12), in: Number.isInteger(rest) ? rest : Number(rest.toFixed(1)) };
};

/** Ounces that round up to a whole pound count as one: 15.6 oz is 1 lb 0 oz, never 16 oz. */
export const convertOuncesToPounds = (ounces: number, decimals = 2) => {
  const weight = ounces + Number.EPSILON;
  const lb = Math.floor(weight / 16);
  const oz = Number((weight - lb * 16).toFixed(decimals));
  return oz === 16 ? { lb: lb + 1, oz: 0 } : { lb, oz };
};
