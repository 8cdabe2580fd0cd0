/** Whether the two letters of a country's code can show as its flag. */
export const drawsFlags = () => true
