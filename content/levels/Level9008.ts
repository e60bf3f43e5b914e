import { Level9008 } from "../../game/subLevelCode9/Level9008";
import { adore, drink, laugh, posing, rage } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { liquid, plank } from "../scene/physics";
import { boxOfTanks, IN_LOWER_TANK, pin, type RoomOfBox, twoTanks } from "../scene/pins";
import { bubble, stage } from "../scene/stage";
import { inFront } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level9008, () => {
	/** His corner of the kitchen: what hangs there he has won with his tongue. */
	const corner: RoomOfBox = (width, height) =>
		box(0, 276, width, height, "#fbe3b8") +
		faint(
			0.5,
			line(
				times(9, (i) => `M${24 + i * 48} 276V${height}`),
				"#f3cf92",
				14,
			),
		) +
		faint(0.18, box(322, 316, 104, 92, "#3a1c10", 6)) +
		box(316, 308, 104, 92, "#b9772f", 6) +
		box(325, 317, 86, 74, "#fffaf0", 3) +
		hang(icon("hot-pepper", 60), 362, 352) +
		hang(icon("1st-place-medal", 44), 396, 380);
	/** A copper for the soup, with a tap beneath it. */
	const copper: RoomOfBox = (width, height) =>
		across(
			[
				[0, "#b5643c"],
				[0.3, "#f0b48a"],
				[1, "#b5643c"],
			],
			(fill) => box(0, 0, width, 360, fill),
		) +
		disc(width / 2, 120, 62, "#fff3dc") +
		hang(icon("hot-pepper", 92), width / 2, 120) +
		box(0, 360, width, height, "#8f5b3c") +
		faint(0.4, line(`M0 440H${width}M0 510H${width}M60 366V440M150 366V440M105 440V510`, "#5f3a26", 4));
	const tap = picture(
		"tap",
		110,
		84,
		() =>
			line("M84 0V26Q84 36 74 36H40Q28 36 28 48V64", "#8794a8", 20) +
			line("M80 2V24Q80 31 72 31H40Q23 31 23 48V60", "#dbe3ee", 6) +
			box(12, 60, 32, 14, "#6b778c", 5) +
			line("M56 36V18M38 14H74", "#e5484d", 11),
	);

	/** What the water comes through, and how much of it there is. */
	const plumbing = picture("pipes on the back wall", 660, 720, () => {
		const pipe = (way: string) =>
			line(way, "#7a5a44", 40) + line(way, "#c98a5c", 32) + faint(0.55, line(way, "#f2c79c", 8));
		const flange = (x: number, y: number) => box(x - 27, y - 9, 54, 18, "#8f5b3c", 5);
		return (
			faint(0.18, line("M146 0V720M596 0V216", "#3a1c10", 44)) +
			pipe("M136 0V720") +
			pipe("M586 0V210") +
			flange(136, 90) +
			flange(136, 246) +
			flange(136, 468) +
			flange(586, 84) +
			flange(586, 196)
		);
	});
	/** What is left of his lunch. */
	const lunch = picture("table with peppers", 400, 120, () =>
		[
			box(0, 44, 400, 22, "#d98a4e", 8),
			box(0, 44, 400, 8, "#f2b27a", 4),
			box(22, 66, 356, 54, "#b96f38"),
			oval(296, 44, 62, 9, "#d7dde8"),
			oval(296, 40, 62, 9, "#ffffff"),
			at(270, 30, hang(icon("hot-pepper", 44), 0, 0), 1, 30),
			at(306, 26, hang(icon("hot-pepper", 44), 0, 0), 1, -50),
			at(330, 34, hang(icon("hot-pepper", 40), 0, 0), 1, 80),
		].join(""),
	);
	/** It comes out with every breath. */
	const flame = picture("fire from his mouth", 150, 80, () =>
		at(75, 40, hang(icon("fire", 110), 0, 0), 1, -96),
	);
	const milk = icon("glass-of-milk", 130);
	/** What the lock is told by: the two lie over each other, or not. */
	const act = (width: number, x: number) => area("act", x, 0, width, 40);

	return {
		row: {
			configId: 9008,
			levelName: "爷爷说不辣",
			title: "清水给爷爷，辣汤给厨师\n拉开插销，先后别弄错",
			time: 120,
			tipType: "D",
		},
		card: { at: [10, -350], width: 700 },
		...stage({
			// They fit into their tanks.
			isFixed: true,
			place: kitchen({ only: [] }),
			things: [
				boxOfTanks("kitchen box", { color: "#cfe6dc" }, corner, copper),
				thing("", plumbing).at(0, 220),
				thing("", tap).at(206, -304),
				person(
					"yeye",
					"old-man",
					{ clothes: "tunic", top: "navy", legs: false, shadow: false },
					{
						idle: posing(
							{ handL: [110, 120], handR: [96, 170], head: -4 },
							{ face: "puffing", watches: "up", look: { skin: "red" } },
						),
						idle2: laugh(),
						idle3: rage({ look: { skin: "red" } }),
					},
				)
					.at(-110, -574)
					.scaled(0.95),
				thing("flame", flame).at(-161, -308).scaled(0.8),
				thing("", lunch).at(-112, -420),
				liquid({
					name: "water1",
					color: 0x46b6f2,
					radius: 0.2,
					blocks: [{ x: 0, y: 428, width: 572, height: 112 }],
				}),
				liquid({
					name: "water2",
					color: 0xf0582c,
					radius: 0.2,
					blocks: IN_LOWER_TANK,
				}),
				twoTanks(),
				plank(11, 228, -250, 230, 24),
				plank(23, 228, -482, 250, 28),
				// The shelf over his head, with its gap.
				plank(21, -255, -150, 160, 24),
				plank(22, 20, -150, 170, 24),
				pin(
					4,
					-120,
					-150,
					110,
					0,
					act(50, 55),
					thing("lock", icon("locked", 60)).at(62, -26),
					thing("openLock", icon("unlocked", 60)).at(70, -34).turned(-28).hidden(),
				),
				pin(5, -22, -88, 66, 90, act(40, -60)),
				// It knows what helps, and keeps it.
				inFront(
					animal(
						"cat",
						"cat-face",
						{ size: 340, shadow: false },
						{
							idle: posing(
								{ handL: [96, 216], handR: [110, 250] },
								{ face: "sly", watches: "up", thing: milk, carries: true },
							),
							idle2: drink({ thing: milk }),
						},
					).at(-64, -806),
				),
				// He waits below the tap, and has his bowl with him.
				inFront(
					person(
						"cook",
						"man-cook",
						{ clothes: "apron", top: "white", holds: icon("bowl-with-spoon", 124), holdsIn: "left" },
						{
							idle: posing(
								{ handL: [100, 262], handR: [70, 40], lean: -5, head: -2 },
								{ watches: "up", talks: true },
							),
							idle2: posing(
								{ handL: [26, 124], handR: [26, 124], lean: -4 },
								{ face: "laughing", thing: icon("pot-of-food", 150), carries: true },
							),
							idle3: adore({ thing: icon("steaming-bowl", 110) }),
						},
					)
						.at(262, -868)
						.scaled(0.98),
				),
			],
			// Over his hat: beside him sits the old man.
			bubbles: ["yeye", bubble("cook", 250, -435, { width: 330 })],
		}),
		speech: [
			says(1, "yeye", "谁说辣了？……再来三桶水！", "oldMan"),
			says(2, "yeye", "我要的是水！不是汽油！", "oldMan"),
			says(3, "cook", "水全流我这儿了！老爷子，重来吧！", "man"),
			says(4, "yeye", "我头顶上那锅……谁也别动插销！", "oldMan"),
		],
	};
});
