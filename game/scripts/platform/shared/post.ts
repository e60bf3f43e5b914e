import { clock } from "../../../../engine";
import type { AccountHost } from "../hosts/common";
import { attempt } from "./attempt";

/** What goes to a web service: in the address or as a body. */
export interface Message {
	query?: Record<string, string>;
	data?: Record<string, string>;
}

/**
 * Sends one message to a web service of the game; without a base address nothing is sent.
 * What is sent and what comes back may name the player, so none of it is logged.
 */
export function post(
	host: Pick<AccountHost, "request">,
	base: string,
	path: string,
	{ query, data }: Message,
	onReply?: (body: unknown) => void,
): void {
	if (!base) return;
	const fail = () => console.log("调用失败", path);
	attempt(path, () =>
		host.request({
			url: base + path + inAddress(query),
			method: "POST",
			header: { "content-type": "application/json" },
			dataType: "json",
			data,
			success: ({ data: body, statusCode = 200 }) => {
				if (statusCode < 200 || statusCode > 299) fail();
				else if (onReply) clock.answer(() => onReply(body));
			},
			fail,
		}),
	);
}

/** The end of an address that carries these values, whatever characters they hold. */
export function inAddress(query: Record<string, string> = {}): string {
	// Half a character, as a broken paste may leave it, has no place in an address.
	const encode = (value: string) => encodeURIComponent(value.replace(/\p{Surrogate}/gu, "\ufffd"));
	const pairs = Object.entries(query).map(([name, value]) => `${name}=${encode(value)}`);
	return pairs.length ? `?${pairs.join("&")}` : "";
}

/** A member of a reply, which may be anything. */
export function memberOf(body: unknown, name: string): unknown {
	return typeof body === "object" && body !== null ? (body as Record<string, unknown>)[name] : undefined;
}
