import { expect, it } from "vitest";
import { handleFor, hung } from "../../content/kit/handle";
import { ICON_HANDLES } from "../../content/kit/iconHandles";
import { icon } from "../../content/kit/icons";
import { drawing, resized } from "../../content/kit/shapes";
import { otherWay, turned } from "../../content/kit/turned";
import { iconNames } from "../../tools/icons";

it("the handles are those of icons, each once", () => {
	const names = ICON_HANDLES.trim()
		.split("\n")
		.flatMap((line) => line.split(" ").slice(3));
	const known = new Set(iconNames());
	expect(names.filter((name, i) => !known.has(name) || names.indexOf(name) !== i)).toEqual([]);
});

it("a thing keeps its handle when it is turned, mirrored or another size", () => {
	const hammer = icon("hammer", 100);
	const { across, down } = handleFor(hammer);
	const cases = [
		[resized(hammer, 2), across, down],
		[otherWay(hammer), -across, down],
		[turned(hammer, 180), -across, -down],
		[turned(hammer, 90, 200, 100), -down / 2, across],
	] as const;
	for (const [thing, x, y] of cases) {
		const handle = handleFor(thing);
		expect(handle.way, thing.name).toBe("round");
		expect(handle.across, thing.name).toBeCloseTo(x);
		expect(handle.down, thing.name).toBeCloseTo(y);
	}
	expect(
		handleFor(
			resized(
				drawing({ name: "shirt", held: hung() }, 90, 100, () => ""),
				1.4,
			),
		).way,
	).toBe("hangs");
});
