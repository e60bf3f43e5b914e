import { expect, test } from "vitest";
import { builtAnew } from "../../tools/levelsAnew";

test("a level's file makes everything anew for each level that it builds, but for its icons", () => {
	const code =
		'var V=[];class H{};addIcons(`cat.dog`.split(`.`),()=>({cat:`<path d="(1)"/>`}));var ct=()=>({V,H});export{ct as default};';
	const run = new Function("addIcons", builtAnew(code).replace(/export\{(\w+) as default\}/, "return $1"));
	let icons = 0;
	const build = run(() => icons++);
	const [first, second] = [build(), build()];
	expect(first).toEqual({ V: [], H: expect.any(Function) });
	expect(first.V).not.toBe(second.V);
	expect(first.H).not.toBe(second.H);
	expect(icons).toBe(1);
});

test("a file that others use stays as it is", () => {
	const code = "var a=1,b=()=>a;export{a as t,b as default};";
	expect(builtAnew(code)).toBe(code);
});
