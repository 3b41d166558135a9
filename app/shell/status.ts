/** The ranges of HTTP answers. */
export const isWithin = (low: number, high: number, value: number) => low <= value && value <= high;
export const in200s = (status: number) => isWithin(200, 299, status);
export const in400s = (status: number) => isWithin(400, 499, status);
export const in500s = (status: number) => isWithin(500, 599, status);
