type Leg = { price: number; isBanker: boolean };

/** The prices of each bet of a system such as "2/3", whose numbers count the bankers in. */
export function systemBets(type: string, legs: Leg[]): number[][] {
  const [size = 0, outOf] = type.split('/').map(Number);
  const bankers = legs.filter((leg) => leg.isBanker).map((leg) => leg.price);
  const others = legs.filter((leg) => !leg.isBanker).map((leg) => leg.price);
  if (outOf !== legs.length || (size <= bankers.length && others.length > 0)) return [];
  return choose(size - bankers.length, others).map((chosen) => [...bankers, ...chosen]);
}

function choose(count: number, from: number[]): number[][] {
  if (count === 0) return [[]];
  // Without this an accumulator of 30 legs would try all their subsets.
  if (count > from.length) return [];
  return from.flatMap((first, index) =>
    choose(count - 1, from.slice(index + 1)).map((rest) => [first, ...rest]),
  );
}
