import { Level9008 } from "../../game/subLevelCode9/Level9008";
import { animalEye } from "../kit/animalEye";
import { adore, fret, posing, shock, sulk, swim } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import {
	at,
	box,
	disc,
	dots,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	repainted,
	shape,
} from "../kit/shapes";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { liquid, plank } from "../scene/physics";
import { boxOfTanks, inLowerTank, pin, type RoomOfBox, twoTanks } from "../scene/pins";
import { bubble, stage } from "../scene/stage";
import { inFront } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level9008, () => {
	/** An aquarium without water: sand, limp weeds, and the line up to which it once was full. */
	const dryTank: RoomOfBox = (width, height) => {
		const ground = height - 46;
		const weed = (x: number, side: number) =>
			line(
				`M${x} ${ground}q${side * 4} -70 ${side * 26} -82q${side * 26} -4 ${side * 30} 46`,
				"#93a05c",
				11,
			) +
			line(
				`M${x + side * 8} ${ground}q${side * 10} -36 ${side * 34} -34q${side * 14} 4 ${side * 14} 24`,
				"#b0b774",
				9,
			);
		return (
			box(0, 276, width, height, "#f1e7cd") +
			box(0, 276, width, 26, "#7fa9ad") +
			faint(
				0.6,
				line(
					`M0 338q${width / 8} -8 ${width / 4} 0t${width / 4} 0t${width / 4} 0t${width / 4} 0`,
					"#ffffff",
					5,
				),
			) +
			faint(0.35, shape(`M40 302h60L10 ${ground}h-60zM130 302h22L62 ${ground}h-22z`, "#ffffff")) +
			weed(44, 1) +
			weed(300, -1) +
			shape(`M0 ${ground}q70 -22 150 -4t150 -4t135 0V${height}H0z`, "#efcf8d") +
			dots("#cfa661", 8, [
				[60, ground + 18],
				[170, ground + 12],
				[250, ground + 24],
				[330, ground + 10],
				[396, ground + 22],
			])
		);
	};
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
	const plumbing = picture("pipes on the back wall", 660, 700, () => {
		const pipe = (way: string) =>
			line(way, "#7a5a44", 40) + line(way, "#c98a5c", 32) + faint(0.55, line(way, "#f2c79c", 8));
		const flange = (x: number, y: number) => box(x - 27, y - 9, 54, 18, "#8f5b3c", 5);
		return (
			faint(0.18, line("M146 20V480M596 20V214", "#3a1c10", 44)) +
			pipe("M136 10V480") +
			pipe("M586 10V210") +
			flange(136, 70) +
			flange(136, 226) +
			flange(136, 448) +
			flange(586, 64) +
			flange(586, 176)
		);
	});
	/** Soup like that goes to a fish's head. */
	const burning = picture("burning fish", 430, 190, () => {
		const red = repainted(markup(icon("tropical-fish", 190)), {
			"#00a6ed": "#f0452e",
			"#0b86cd": "#cf3226",
			"#8d65c5": "#b3202c",
			"#6f4aa8": "#8f1524",
		});
		const breath = `<g transform="translate(4 174)rotate(-90)">${markup(icon("fire", 130))}</g>`;
		return breath + at(120, 0, red);
	});
	/** It gasps, and looks up to where the water is. */
	const thirsty = picture("thirsty fish", 190, 190, () =>
		at(
			95,
			95,
			at(
				-95,
				-95,
				markup(icon("tropical-fish", 190)) +
					oval(13, 108, 15, 19, "#7a1f2b") +
					oval(14, 116, 9, 8, "#f2607d") +
					disc(42, 86, 21, "#5d4388") +
					animalEye(42, 86, 20, { looks: [-0.2, -1], open: 1.5 }),
			),
			1,
			26,
		),
	);
	const bathing = picture(
		"bathing fish",
		190,
		190,
		() =>
			markup(icon("tropical-fish", 190)) +
			hang(icon("sunglasses", 74), 42, 98) +
			[
				[30, 26, 12],
				[56, 12, 8],
				[12, 52, 7],
			]
				.map(([x, y, size]) =>
					faint(0.8, disc(x, y, size, "#8fd8ff") + disc(x - 2, y - 2, size * 0.4, "#ffffff")),
				)
				.join(""),
	);
	/** What the lock is told by: the two lie over each other, or not. */
	const act = (width: number, x: number) => area("act", x, 0, width, 40);

	return {
		row: {
			configId: 9008,
			levelName: "小鱼缺水",
			title: "清水给小鱼，辣汤给厨师\n拉开插销，先后别弄错",
			time: 120,
			tipType: "D",
		},
		card: { at: [70, -385], width: 620 },
		...stage({
			// They fit into their tanks.
			isFixed: true,
			place: kitchen({ only: [] }),
			things: [
				boxOfTanks("kitchen box", { color: "#cfe6dc" }, dryTank, copper),
				thing("", plumbing).at(0, 210),
				thing("", tap).at(206, -304),
				animal(
					"yeye",
					thirsty,
					{ size: 500, shadow: false },
					{
						idle: fret(),
						idle2: swim({ shows: bathing }),
						idle3: shock({ shows: burning }),
						idle4: sulk({ thing: icon("cactus", 80) }),
					},
				)
					.at(-76, -390)
					.scaled(1.3),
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
					blocks: inLowerTank(247),
				}),
				twoTanks(),
				plank(11, 228, -250, 230, 24),
				plank(23, 228, -482, 250, 28),
				// The shelf over the fish, with its gap.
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
				// It looks forward to a fish on dry land.
				inFront(
					animal(
						"cat",
						"cat-face",
						{ size: 340, shadow: false },
						{
							idle: posing(
								{ handL: [96, 216], handR: [96, 216], head: 4 },
								{ face: "loving", watches: "up", carries: true },
							),
							idle2: sulk(),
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
			// Over his hat: beside him is the fish.
			bubbles: ["yeye", bubble("cook", 250, -435, { width: 330 })],
		}),
		speech: [
			says(1, "cook", "汤好了！小鱼，过来泡泡？", "man"),
			says(2, "yeye", "咕噜……怎么还放了花椒？！", "animal"),
			says(3, "yeye", "水没了，我成鱼干了！", "animal"),
			says(4, "yeye", "辣汤都到我头顶了！", "animal"),
		],
	};
});
