import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { HttpManager } from "../../game/scripts/managers/HttpManager";
import { frames, freshScene } from "../engine/stage";

freshScene();
beforeEach(() => {
	vi.spyOn(console, "warn").mockReturnValue();
});
afterEach(() => vi.unstubAllGlobals());

/** What a request is answered with: the body, or "failed". */
async function ask(): Promise<unknown> {
	let answer: unknown;
	new HttpManager().getJson(
		"https://example.org/list",
		(body) => {
			answer = body;
		},
		() => {
			answer = "failed";
		},
	);
	await new Promise((resolve) => setTimeout(resolve));
	expect(answer).toBeUndefined();
	frames(1);
	return answer;
}

it.each([
	["a reply", () => Promise.resolve(new Response('{"a":1}')), { a: 1 }],
	["another status", () => Promise.resolve(new Response("{}", { status: 404 })), "failed"],
	["a body that is no JSON", () => Promise.resolve(new Response("<html>")), "failed"],
	["no network", () => Promise.reject(new TypeError("no network")), "failed"],
])("asks by the browser's own call: %s", async (_what, fetch, expected) => {
	vi.stubGlobal("fetch", fetch);
	expect(await ask()).toEqual(expected);
});

it.each([
	["tt", { wx: {} }, undefined],
	["wx", {}, 5000],
	["ks", { wx: {} }, 5000],
])("asks by the host's call on %s", async (name, others, timeout) => {
	const request = vi.fn(({ success }) => success({ data: [1] }));
	for (const [key, host] of Object.entries({ ...others, [name]: { request } })) vi.stubGlobal(key, host);
	expect(await ask()).toEqual([1]);
	expect(request).toHaveBeenCalledWith(expect.objectContaining({ method: "GET", timeout }));
});
