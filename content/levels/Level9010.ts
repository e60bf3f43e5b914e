import { ref } from "../../engine";
import { Level9010 } from "../../game/subLevelCode9/Level9010";
import { cheer, posing, rage, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { box, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { ball, solid } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

export default level(Level9010, () => {
	/** Most are at ease up there, some are afraid, and one kind puts out its tongue. */
	const egg = (mood: "calm" | "afraid" | "cheeky") =>
		picture(
			`${mood} egg`,
			40,
			40,
			() =>
				shape("M20 0C31 0 38 14 38 24C38 34 31 40 20 40S2 34 2 24C2 14 9 0 20 0z", "#c99f74") +
				shape("M20 2C30 2 36 14 36 24C36 32 30 37 20 37S4 32 4 24C4 14 10 2 20 2z", "#f9e2c2") +
				faint(0.8, disc(14, 12, 4, "#ffffff")) +
				FACES[mood](),
		);
	const FACES = {
		calm: () =>
			disc(14, 22, 2.6, "#5b3a28") +
			disc(26, 22, 2.6, "#5b3a28") +
			line("M15 29Q20 33 25 29", "#b5483c", 2.2),
		afraid: () =>
			disc(13, 20, 5, "#ffffff") +
			disc(27, 20, 5, "#ffffff") +
			disc(13, 22, 2.3, "#5b3a28") +
			disc(27, 22, 2.3, "#5b3a28") +
			oval(20, 31, 3.6, 4.4, "#8a2f2a"),
		cheeky: () =>
			disc(14, 21, 2.6, "#5b3a28") +
			line("M22 21Q26 17 30 21M13 28Q20 33 27 28", "#5b3a28", 2.2) +
			oval(22, 33, 3.6, 4.4, "#f0606a"),
	};
	/** One looks down on it a little: fat swims on it, and it steams. */
	const soup = picture(
		"soup",
		590,
		360,
		() =>
			faint(
				0.5,
				line(
					"M120 74q-22 -18 0 -36t0 -34M300 70q-22 -18 0 -36t0 -32M470 74q-22 -18 0 -36t0 -34",
					"#ffffff",
					13,
				),
			) +
			times(5, (i) => {
				const [x, y, r] = [90 + i * 104, 99 + ((i * 7) % 6), 20 + ((i * 5) % 12)];
				return oval(x, y, r, r * 0.2, "#ffd25e") + oval(x - r * 0.3, y - 2, r * 0.3, 2, "#ffffff");
			}) +
			line("M140 99l18 3M262 104l18 -2M372 102l16 3M466 98l16 2", "#5fae4e", 5) +
			faint(0.45, line("M34 160V290M34 312V326", "#ffffff", 13)),
	);
	const slab = picture(
		"slab",
		150,
		46,
		() =>
			box(0, 0, 150, 46, "#7d8496", 16) + box(0, 0, 150, 36, "#a3aabb", 16) + box(18, 8, 50, 8, "#c3c9d6", 4),
	);
	const stones = [0, 1, 2, 3].map((i) => solid(thing(`shitou${i + 1}`, slab).at((i - 1.5) * 152, 293)));
	const [shitou1, shitou2, shitou3, shitou4] = stones.map((stone) => ref(stone));

	return {
		row: {
			configId: 9010,
			levelName: "石头上的鸡蛋",
			title: "三个一样连成线，方块就消掉\n掏空石头下两列，鸡蛋才下锅",
			time: 240,
			tipType: "D",
		},
		card: { at: [0, -425], width: 740 },
		settings: {
			vacancy: ball("egg", egg("calm")).at(0, -540),
			fearful: ball("egg", egg("afraid")).at(0, -540),
			cheeky: ball("egg", egg("cheeky")).at(0, -540),
		},
		...pourStage({
			vessel: "pot",
			place: kitchen({ only: [] }),
			tiles: ["tomato", "leafy-green", "onion", "bell-pepper"],
			columns: 8,
			rows: 4,
			cell: 76,
			falls: { isFallDown: true, shitou1, shitou2, shitou3, shitou4 },
			fluid: "#ffe08a",
			into: { boxContainer1: [0, 1000] },
			// When the tiles come anew, they stand before a stone that has sunk.
			inside: [thing("", soup).at(0, -216), tally(70, -150, 60), ...stones],
			before: [
				animal("", "rooster", { size: 330 }, { idle: watching("up left", rage()) }).at(190, -664),
				person(
					"nv",
					"woman-cook",
					{ clothes: "apron", top: "white" },
					{
						idle: posing(
							{ handL: [104, 190], handR: [84, 226], lean: 6, head: -6 },
							{ face: "shocked", watches: "up" },
						),
						idle3: cheer({ thing: icon("hatching-chick", 120) }),
					},
				)
					.at(-190, -800)
					.scaled(1.45),
			],
			bubbles: ["nv"],
		}),
		speech: [says(1, "nv", "等等，这个蛋……在喊我妈妈！", "woman")],
	};
});
