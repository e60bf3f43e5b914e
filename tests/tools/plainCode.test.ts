import { expect, test } from "vitest";
import { inPlainLetters } from "../../tools/plainCode";

test("code in plain letters does the same", () => {
	const code = 'const 雨 = { 大: "下😀雨" }; return [雨.大, /^[一-龥]+$/.test("下雨"), `大！`];';
	const plain = inPlainLetters(code);
	expect(plain).toMatch(/^[\0-\x7f]+$/);
	expect(new Function(plain)()).toEqual(["下😀雨", true, "大！"]);
});
