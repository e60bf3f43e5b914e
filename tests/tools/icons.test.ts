import { expect, test } from "vitest";
import { icon, iconBody } from "../../content/kit/icons";
import { bodyAtStart } from "./content/named";

test("an icon is there before the body of the module that names it runs", () => {
	expect(bodyAtStart).toMatch(/^<(g|path)/);
});

test("a mirrored icon is drawn mirrored", () => {
	expect(iconBody("backhand-index-pointing-right")).toMatch(/^<g transform="matrix\(-1 /);
});

test("an icon that no module names is not shipped, and says so", () => {
	const unnamed = ["cook", "ed-rice"].join("") as "cooked-rice";
	expect(() => iconBody(unnamed)).toThrow(unnamed);
});

test("a picture of an icon fills its box", () => {
	expect(icon("teapot", 64)).toMatchObject({ name: "teapot", width: 64, height: 64 });
});
