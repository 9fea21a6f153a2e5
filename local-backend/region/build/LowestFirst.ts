/** A queue of cells that hands out the one with the lowest value first; of equal ones, the lower cell. */
export class LowestFirst {
  /**
   * A binary heap in two parallel arrays, which must change together: the children of entry i are
   * at 2i + 1 and 2i + 2, and neither comes before it.
   */
  private readonly cells: number[] = [];
  private readonly values: number[] = [];

  get size() {
    return this.cells.length;
  }

  /**
   * Parents that come later move down into the gap, and the new entry is written once, where it
   * fits.
   */
  push(cell: number, value: number) {
    let at = this.cells.length;
    while (at > 0) {
      const parent = (at - 1) >> 1;
      if (!this.isBefore(cell, value, parent)) break;
      this.move(parent, at);
      at = parent;
    }
    this.cells[at] = cell;
    this.values[at] = value;
  }

  /**
   * Call only while size is above 0. The last entry refills the top and sinks below each child
   * that comes before it.
   */
  pop(): number {
    const lowest = this.cells[0]!;
    const cell = this.cells.pop()!;
    const value = this.values.pop()!;
    const { length } = this.cells;
    if (length === 0) return lowest;
    let at = 0;
    for (;;) {
      let child = 2 * at + 1;
      if (child >= length) break;
      if (child + 1 < length && this.isBefore(this.cells[child + 1]!, this.values[child + 1]!, child))
        child++;
      if (this.isBefore(cell, value, child)) break;
      this.move(child, at);
      at = child;
    }
    this.cells[at] = cell;
    this.values[at] = value;
    return lowest;
  }

  private move(from: number, to: number) {
    this.cells[to] = this.cells[from]!;
    this.values[to] = this.values[from]!;
  }

  /**
   * Ties go by cell number, so the order of pushing doesn't matter.
   */
  private isBefore(cell: number, value: number, other: number) {
    const otherValue = this.values[other]!;
    return value < otherValue || (value === otherValue && cell < this.cells[other]!);
  }
}
