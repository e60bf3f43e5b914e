import { engine } from "../../engine";

/** The phones on which every level is played: what is seen lies elsewhere on a tall one. */
export const PHONES = { small: [375, 667], tall: [390, 844] } as const;
export type Phone = readonly [width: number, height: number];

/** Plays on a phone of that size. */
export async function onPhone(phone: Phone, play: () => Promise<void>): Promise<void> {
	engine.fit(...phone);
	try {
		await play();
	} finally {
		engine.fit(750, 1334);
	}
}
