import type { Carried, Delivery, Order } from "./carrier";
import Carrier from "./carrier?worker&inline";

/** So many sheets are drawn at the same time: a scene has one with its place, and one or two with its things. */
const TEAM = 3;

interface Hired {
	readonly worker: Worker;
	/** Those who wait for him, by the numbers of their orders. */
	readonly waiting: Map<number, { done(carried: Carried): void; fail(error: Error): void }>;
}

const team: Hired[] = [];
let lastId = 0;
/** Whether the page has to do without: its browser is too old, or its site's rules forbid workers. */
let isAlone = typeof OffscreenCanvas === "undefined";

/** The page's own way. */
async function alone(job: Order["job"]): Promise<Carried> {
	if ("places" in job) throw new Error("there is nobody who draws");
	return { image: job instanceof Blob ? await createImageBitmap(job) : job };
}

/**
 * Gets who brings images, or the files of some, to the graphics card's memory beside the page, which otherwise stands
 * still while it decodes and copies; he also draws plain markup. From there a texture takes them at once. Ask for him
 * before you draw: he starts while you do.
 */
export function hireCarrier(): (job: Order["job"]) => Promise<Carried> {
	if (!isAlone && !team.length) team.push(hire());
	return (job) => {
		if (isAlone) return alone(job);
		const { worker, waiting } = whoHasTime();
		const id = ++lastId;
		worker.postMessage({ id, job } satisfies Order, job instanceof ImageBitmap ? [job] : []);
		return new Promise((done, fail) => waiting.set(id, { done, fail }));
	};
}

function whoHasTime(): Hired {
	const free = team.find(({ waiting }) => !waiting.size);
	if (free) return free;
	if (team.length < TEAM) team.push(hire());
	return team.reduce((best, one) => (one.waiting.size < best.waiting.size ? one : best));
}

function hire(): Hired {
	const hired: Hired = { worker: new Carrier(), waiting: new Map() };
	const { worker, waiting } = hired;
	worker.onmessage = ({ data: { id, carried, problem } }: MessageEvent<Delivery>) => {
		const order = waiting.get(id);
		waiting.delete(id);
		if (carried) order?.done(carried);
		else order?.fail(new Error(problem));
	};
	worker.onerror = () => {
		isAlone = true;
		for (const { fail } of waiting.values()) fail(new Error("the carrier has failed"));
		waiting.clear();
	};
	return hired;
}
