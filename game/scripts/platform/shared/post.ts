import { clock } from "../../../../engine";
import type { AccountHost, RequestOptions } from "../hosts/common";
import { attempt } from "./attempt";

/** A host that asks web services by a call of its own. */
export type Requester = Pick<AccountHost, "request">;

/** Makes a request by the host's own call. An error reply has failed, and so has a call that the host lacks. */
export function request(
	host: Requester,
	options: Omit<RequestOptions, "success" | "fail">,
	succeed: (body: unknown) => void,
	fail: (error?: unknown) => void,
): void {
	const success = ({ data, statusCode = 200 }: { data: unknown; statusCode?: number }) => {
		if (statusCode >= 200 && statusCode <= 299) succeed(data);
		else fail(statusCode);
	};
	attempt("a request", () => host.request({ ...options, success, fail }), fail);
}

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
	host: Requester,
	base: string,
	path: string,
	{ query, data }: Message,
	onReply?: (body: unknown) => void,
	onFail = () => console.info("调用失败", path),
): void {
	if (!base) return;
	const url = base + path + inAddress(query);
	const header = { "content-type": "application/json" };
	request(
		host,
		{ url, method: "POST", header, dataType: "json", data },
		(body) => clock.answer(() => onReply?.(body)),
		onFail,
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
