import { Level9009 } from "../../game/subLevelCode9/Level9009";
import { dragonHead } from "../kit/dragonHead";
import { cry, inTwoHands, posing, shock } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { temple } from "../kit/places";
import { at, box, disc, drawing, faint, line, oval, picture, resized, shape } from "../kit/shapes";
import { level, line as says } from "../level";
import { crawlStage } from "../scene/crawl";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level9009, () => {
	const rice = picture(
		"rice ball",
		28,
		28,
		() =>
			disc(14, 14, 14, "#c49a72") +
			disc(14, 13, 12, "#fffdf8") +
			line("M7 12Q8 6 14 5", "#ffffff", 3) +
			oval(15, 20, 8, 4, "#f0dcc6") +
			disc(10, 14, 1.8, "#4a3530") +
			disc(18, 14, 1.8, "#4a3530"),
	);
	const bowlful = picture(
		"bowl of rice balls",
		84,
		78,
		() =>
			[22, 42, 62]
				.map((x, i) => disc(x, i === 1 ? 16 : 24, 14, "#c49a72") + disc(x, i === 1 ? 15 : 23, 12, "#fffdf8"))
				.join("") +
			shape("M4 30H80Q78 70 56 74H28Q6 70 4 30z", "#00a6ed") +
			line("M6 32H78", "#26eafc", 8),
	);
	/** He holds it out for what comes down. */
	const emptyBowl = picture(
		"empty bowl",
		100,
		64,
		() =>
			oval(50, 16, 48, 14, "#0a6fb0") +
			shape("M2 16Q50 40 98 16Q96 54 68 60H32Q4 54 2 16z", "#00a6ed") +
			line("M4 18Q50 42 96 18", "#7fe8ff", 6),
	);
	/** It is hot, and smells of ginger. */
	const steam = picture({ name: "steam", flies: true }, 560, 150, () =>
		faint(
			0.5,
			line(
				"M80 146q-30 -34 0 -66t0 -66M210 146q30 -30 0 -60t0 -56M350 146q-30 -34 0 -66t0 -66M480 146q30 -30 0 -60t0 -56",
				"#ffffff",
				17,
			),
		),
	);
	/** Deep and dark below, and red where the flames are. */
	const depth = drawing(
		"depth of the soup",
		590,
		300,
		() =>
			fading(
				[
					[0, "#8a3a12", 0],
					[0.55, "#8a3a12", 0.34],
					[1, "#5c1f10", 0.66],
				],
				(fill) => box(0, 0, 590, 300, fill, 12),
			) + [110, 240, 370, 490].map((x) => glow(x, 300, 90, 90, "#ff9a3c", 0.7, 0.1)).join(""),
	);
	const ginger = picture(
		"slices of ginger",
		480,
		170,
		() =>
			(
				[
					[46, 40, -12],
					[196, 118, 20],
					[330, 36, 8],
					[430, 122, -24],
				] as const
			)
				.map(([x, y, turn]) =>
					at(
						x,
						y,
						shape("M-38 2Q-34 -22 -8 -18Q4 -32 22 -20Q46 -14 36 6Q26 24 4 16Q-26 26 -38 2z", "#f0b44e") +
							shape("M-32 0Q-28 -17 -7 -13Q5 -25 20 -15Q39 -10 30 4Q22 17 3 11Q-23 19 -32 0z", "#f6d37c") +
							line("M-20 -2Q-4 -8 18 -6M-10 6H10", "#dba64c", 3),
						1,
						turn,
					),
				)
				.join("") +
			[
				[120, 110, 16],
				[262, 60, -20],
				[272, 140, 30],
				[398, 64, -34],
			]
				.map(([x = 0, y = 0, turn = 0]) =>
					at(x, y, oval(0, 0, 22, 15, "#b3202c") + line("M-12 -5Q0 -11 12 -5", "#f0747a", 4), 1, turn),
				)
				.join(""),
	);
	/** The rest of it lies round the rim of the pot, where its head will come along at last: from there out to the tip. */
	const WINDING: readonly (readonly [x: number, y: number])[] = [
		[370, 356],
		[370, 316],
		[362, 240],
		[344, 186],
		[346, 130],
		[330, 76],
		[286, 48],
		[244, 70],
		[216, 114],
		[174, 130],
		[136, 104],
		[112, 64],
		[78, 48],
		[44, 54],
		[20, 34],
	];
	/** Places all along it, close to each other, each with its direction. */
	const SPINE = WINDING.slice(1, -2).flatMap((from, i) => {
		const [before, to, after] = [WINDING[i], WINDING[i + 2], WINDING[i + 3]];
		return [0, 1, 2, 3, 4, 5].map((step) => {
			const share = step / 6;
			const along = (axis: 0 | 1) => {
				const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]];
				const bend = 2 * a - 5 * b + 4 * c - d;
				const turn = 3 * b - a - 3 * c + d;
				return {
					at: b + 0.5 * share * (c - a + share * (bend + share * turn)),
					step: 0.5 * (c - a + share * (2 * bend + 3 * share * turn)),
				};
			};
			const [x, y] = [along(0), along(1)];
			const length = Math.hypot(x.step, y.step);
			return { x: x.at, y: y.at, across: { x: -y.step / length, y: x.step / length } };
		});
	});
	/** How thick it is there: as thick as its first link, then it has a belly, and grows thin towards the tuft. */
	const thick = (i: number) =>
		26 * (1 - (i / SPINE.length) ** 2.4) + 6 + 28 * Math.sin((Math.PI * i) / SPINE.length) ** 1.2;
	/** All between two lines along it, each so far from its middle, in shares of its thickness. */
	const strip = (from: number, to: number, color: string) => {
		const side = (share: number) =>
			SPINE.map(({ x, y, across }, i) => {
				const far = share * thick(i);
				return `${(x + across.x * far).toFixed(1)} ${(y + across.y * far).toFixed(1)}`;
			});
		return shape(`M${[...side(from), ...side(to).reverse()].join("L")}z`, color);
	};
	/** It holds on to the pot with short legs. */
	const leg = (x: number, y: number, turn: number) =>
		at(
			x,
			y,
			shape("M-18 -6Q-26 26 -12 50H18Q28 22 18 -6z", "#1f8a4c") +
				shape("M-12 -4Q-18 24 -7 46H12Q20 22 12 -4z", "#45bf70") +
				[-16, 2, 20]
					.map((claw) =>
						shape(
							`M${claw - 8} 44H${claw + 8}Q${claw + 6} 62 ${claw} 68Q${claw - 7} 60 ${claw - 8} 44z`,
							"#ffd05a",
						),
					)
					.join(""),
			1,
			turn,
		);
	const body = () =>
		leg(334, 190, 72) +
		leg(196, 130, 8) +
		// Its spines get smaller on the way, too.
		SPINE.flatMap(({ x, y, across }, i) =>
			i % 5 === 2
				? at(
						x + across.x * thick(i) * 0.8,
						y + across.y * thick(i) * 0.8,
						shape("M-15 4Q-4 -8 -10 -28Q16 -16 15 4z", "#ee3f8a"),
						0.3 + thick(i) / 40,
						(Math.atan2(across.x, -across.y) * 180) / Math.PI,
					)
				: [],
		).join("") +
		// The tuft grows out of the tip.
		shape(
			"M54 62Q26 72 4 58Q14 50 10 38Q0 34 2 14Q16 22 24 18Q34 4 52 4Q44 18 50 28Q66 44 54 62z",
			"#f09a24",
		) +
		shape("M48 54Q30 60 18 52Q24 42 20 32Q16 28 16 24Q30 28 38 16Q36 28 42 36Q52 46 48 54z", "#ffd36b") +
		// Round where its first link joins.
		disc(SPINE[0].x, SPINE[0].y, thick(0) * 1.12, "#1f8a4c") +
		strip(-1.12, 1.12, "#1f8a4c") +
		disc(SPINE[0].x, SPINE[0].y, thick(0) * 0.92, "#45bf70") +
		strip(-0.92, 0.92, "#45bf70") +
		strip(-0.86, -0.34, "#f7d774") +
		disc(
			SPINE[0].x - SPINE[0].across.x * thick(0) * 0.6,
			SPINE[0].y - SPINE[0].across.y * thick(0) * 0.6,
			thick(0) * 0.26,
			"#f7d774",
		) +
		SPINE.map(({ x, y, across }, i) => {
			const far = thick(i) * 0.7;
			return i % 2
				? `M${x - across.x * far * 0.3} ${y - across.y * far * 0.3}L${x + across.x * far} ${y + across.y * far}`
				: "";
		})
			.filter(Boolean)
			.map((d) => line(d, "#2f9c58", 3))
			.join("");
	/** With room for its spines. */
	const tail = picture("dragon tail", 460, 400, () => at(0, 40, body()));
	/** It has the body's green and its thickness, and a mane where both meet, whichever way it goes. */
	const head = picture("dragon head", 168, 204, dragonHead);
	/** No wider than what lies at the edge of the screen. */
	const SMALLER = 0.77;
	const link = picture(
		"dragon link",
		64,
		64,
		() =>
			disc(32, 32, 31, "#2f9c58") +
			disc(32, 32, 25, "#5cc77d") +
			shape("M32 2L42 20H22z", "#ffb53c") +
			disc(32, 38, 12, "#f7e08a"),
	);

	return {
		row: {
			configId: 9009,
			levelName: "飞龙抢汤圆",
			title: "飞龙绕完一圈就开吃！\n换一换凑三个，放下100颗汤圆",
			time: 0,
			tipType: "D",
		},
		card: { at: [-40, -430], width: 680, after: 20 },
		...crawlStage(Level9009, {
			props: [["teapot", 210, 130]],
			place: temple({ only: ["trees"] }),
			tiles: ["red-paper-lantern", "moon-cake", "firecracker", "tangerine"],
			// Sweet bean soup: white balls show on it.
			vessel: "pot",
			fluid: "#dd9444",
			air: "#f6cf94",
			ball: rice,
			head: resized(head, SMALLER),
			link: resized(link, 1.16),
			behind: [
				thing("", steam).at(0, -30),
				thing("", depth).at(0, -306),
				thing("", ginger).at(0, -176).scaled(1.12, 0.72),
			],
			tail: thing("", tail).at(178, 375),
			treat: bowlful,
			large: 1.45,
			somebody: person(
				"ren",
				"boy",
				{ clothes: "tunic", top: "red", bottom: "navy" },
				{
					idle: posing(
						{ handL: [14, 76], handR: [166, 170], lean: -8, head: 4, crouch: 12, legL: -16, legR: 14 },
						{ face: "alarmed", watches: "up right", thing: emptyBowl },
					),
					idle2win: posing(
						{ handR: [2, 104], head: 2 },
						{ face: "happy", watches: "right", thing: inTwoHands(bowlful, 0.42, 0.2) },
					),
					lose: shock(),
					idle3lose: cry(),
				},
			),
		}),
		speech: [says(1, "ren", "龙哥别急，给你留了一碗！", "boy"), says(2, "ren", "它连碗都舔干净了！", "boy")],
	};
});
