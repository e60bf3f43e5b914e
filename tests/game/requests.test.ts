/*
 * Sends requests through the HTTP manager, once by the browser's fetch and once by a host object
 * stubbed as a global. Replies are held back until a frame runs, so the tests first let promises
 * settle and then step a frame. Globals are unstubbed after each test, because the manager picks
 * its way by which of them exist.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { clock } from "../../engine";
import { HttpManager } from "../../game/scripts/managers/HttpManager";
import { frames, freshScene } from "../engine/stage";

freshScene();
beforeEach(() => {
	vi.spyOn(console, "warn").mockReturnValue();
});
afterEach(() => vi.unstubAllGlobals());

interface Host {
	success(reply: { data: unknown; statusCode: number }): void;
	fail(error: unknown): void;
}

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
	// A timer runs after the pending promise steps, so the reply has arrived by now, yet must not
	// be handed over before the frame.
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

// "tt" and "ks" are each preferred although "wx" exists too, and "tt" gets no timeout.
it.each([
	["tt", { wx: {} }, undefined],
	["wx", {}, 5000],
	["ks", { wx: {} }, 5000],
])("asks by the host's call on %s", async (name, others, timeout) => {
	// The reply has no statusCode and still counts as a success.
	const request = vi.fn(({ success }) => success({ data: [1] }));
	for (const [key, host] of Object.entries({ ...others, [name]: { request } })) vi.stubGlobal(key, host);
	expect(await ask()).toEqual([1]);
	expect(request).toHaveBeenCalledWith(expect.objectContaining({ method: "GET", timeout }));
});

it.each([
	["an error reply", { request: ({ success }: Host) => success({ data: [1], statusCode: 500 }) }],
	["a failure", { request: ({ fail }: Host) => fail({ errMsg: "no way to /list?openid=secret" }) }],
	["no such call", {}],
	["silence", { request() {} }],
])("fails by a host's %s, and logs no more than the address", async (what, host) => {
	vi.stubGlobal("wx", host);
	const failed = vi.fn();
	new HttpManager().getJson("https://example.org/list?openid=secret", undefined, failed);
	frames(1);
	// A silent host calls neither handler, so passing time alone has to end the request.
	if (what === "silence") clock.advance(65_000);
	// A further frame would show a second call of the failure handler.
	frames(1);
	expect(failed).toHaveBeenCalledOnce();
	expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain("secret");
});
