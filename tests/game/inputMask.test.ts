import { expect, it } from "vitest";
import { TOP_Z } from "../../engine";
import { MaskUtils } from "../../game/scripts";
import { freshScene, put } from "../engine/stage";

freshScene();

it("the input mask is shown from the start, lies on top, and outlives its level without harm", () => {
	const mask = new MaskUtils();
	mask.ShowMask();
	const level = put("level");
	mask.CreateMask(level);
	const sheet = level.child("Mask");
	level.addChild(put("later"));
	expect([sheet?.active, sheet?.zIndex, level.children[1] === sheet]).toEqual([true, TOP_Z, true]);
	mask.HideMask();
	expect(sheet?.active).toBe(false);
	level.destroy();
	mask.ShowMask();
	expect(sheet?.active).toBe(false);
});
