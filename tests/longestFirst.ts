import type { TestSequencer, TestSpecification } from "vitest/node";

/** What takes longest in each project: the shortest files play all levels. */
const LONG = ["tests/plays/all/", "tests/tools/commands", "tests/browser/stalls"];

const isLong = ({ moduleId }: TestSpecification) => LONG.some((path) => moduleId.includes(path));

/**
 * Begins with the files that take longest, so that all cores have work to the end. Those of a project stay together, since
 * they share what they have loaded; the plays come first.
 */
export class LongestFirst implements TestSequencer {
	sort(files: TestSpecification[]): TestSpecification[] {
		return [...files].sort(
			(a, b) =>
				a.project.name.localeCompare(b.project.name) ||
				Number(isLong(b)) - Number(isLong(a)) ||
				a.moduleId.localeCompare(b.moduleId),
		);
	}

	shard(files: TestSpecification[]): TestSpecification[] {
		return files;
	}
}
