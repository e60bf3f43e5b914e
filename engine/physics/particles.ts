import { b2ParticleSystem } from "@box2d/particles";

/** Stands for 1 / 0 where two particles lie on one point: times their distance it is 0. */
const NO_DISTANCE = 1.98177537e19;
/** More particles than a fluid can have. */
const INDICES = 2 ** 20;

/** The tag of the cell that lies so many cells to the right and above. */
const tagOffset = (right: number, above: number) =>
	right * 2 ** b2ParticleSystem.xShift + above * 2 ** b2ParticleSystem.yShift;
const RIGHT = tagOffset(1, 0);
const ABOVE_LEFT = tagOffset(-1, 1);
const ABOVE_RIGHT = tagOffset(1, 1);

/**
 * Lists the particles that touch. They come sorted by the cells of a grid as wide as a particle, so each is
 * compared with those of its own row that follow, and with three cells of the row above.
 */
function findContacts(this: b2ParticleSystem): void {
	const flags = this.m_flagsBuffer.data as number[] | null;
	const positions = this.m_positionBuffer.data as { x: number; y: number }[] | null;
	if (!flags || !positions) throw new Error("a fluid without particles cannot be searched");
	const { m_contactBuffer: contacts, m_squaredDiameter: reach, m_inverseDiameter: inverseDiameter } = this;
	const { data: proxies, count } = this.m_proxyBuffer;
	contacts.count = 0;

	const test = (a: number, x: number, y: number, b: number) => {
		const { x: bx, y: by } = positions[b];
		const dx = bx - x;
		const dy = by - y;
		const squared = dx * dx + dy * dy;
		if (squared >= reach) return;
		const contact = contacts.data[contacts.Append()];
		const inverse = squared > 0 ? 1 / Math.sqrt(squared) : NO_DISTANCE;
		contact.indexA = a;
		contact.indexB = b;
		contact.flags = flags[a] | flags[b];
		contact.weight = 1 - squared * inverse * inverseDiameter;
		contact.normal.x = inverse * dx;
		contact.normal.y = inverse * dy;
	};

	let above = 0;
	for (let i = 0; i < count; i++) {
		const { index: a, tag } = proxies[i];
		const { x, y } = positions[a];
		const right = tag + RIGHT;
		for (let j = i + 1; j < count && proxies[j].tag <= right; j++) test(a, x, y, proxies[j].index);
		const aboveLeft = tag + ABOVE_LEFT;
		while (above < count && proxies[above].tag < aboveLeft) above++;
		const aboveRight = tag + ABOVE_RIGHT;
		for (let j = above; j < count && proxies[j].tag <= aboveRight; j++) test(a, x, y, proxies[j].index);
	}
}

let keys = new Float64Array(0);

/** Sorts by cell, and by index within a cell, so that a game runs alike each time. */
function sortProxies(this: b2ParticleSystem): void {
	const { data: proxies, count } = this.m_proxyBuffer;
	if (keys.length < count) keys = new Float64Array(count * 2);
	const sorted = keys.subarray(0, count);
	for (let i = 0; i < count; i++) sorted[i] = proxies[i].tag * INDICES + proxies[i].index;
	sorted.sort();
	for (let i = 0; i < count; i++) {
		const key = sorted[i];
		const tag = Math.floor(key / INDICES);
		proxies[i].tag = tag;
		proxies[i].index = key - tag * INDICES;
	}
}

// For every fluid, from before its first step: the library's own search takes most of a frame.
b2ParticleSystem.prototype.FindContacts_Reference = findContacts;
b2ParticleSystem.prototype.SortProxies = sortProxies;
