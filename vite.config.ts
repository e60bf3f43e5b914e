import { defineConfig } from "vitest/config";
import { LongestFirst } from "./tests/longestFirst.ts";
import { cards } from "./tools/cards/plugin.ts";
import { compileAhead } from "./tools/compileAhead.ts";
import { font } from "./tools/font.ts";
import { icons } from "./tools/icons.ts";
import { levelRows } from "./tools/levelRows.ts";
import { plays } from "./tools/onePiece.ts";
import { plainCode } from "./tools/plainCode.ts";
import { quickPhysics } from "./tools/quickPhysics.ts";

const FONT = "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2";

export default defineConfig(({ mode }) => ({
	// Relative addresses: the built game runs from any folder of any web server.
	base: "./",
	// Hundreds of levels are played without drawing anything, so only the tests that look at pictures get icons.
	resolve: {
		// What PixiJS would fetch by itself if the game let it: it touches, speaks and filters in its own way.
		alias: [
			{ find: /^\.\/(browserAll|webworkerAll)\.mjs$/, replacement: "/tools/nothing.ts" },
			{ find: /^(\.\.\/)+scene\/graphics\/gl\/GlGraphicsAdaptor\.mjs$/, replacement: "/tools/noGraphics.ts" },
		],
	},
	plugins: [
		font(FONT),
		levelRows(),
		cards(),
		mode !== "test" && icons(),
		compileAhead(),
		plainCode(),
		quickPhysics(),
	],
	// Known from the start, so that the dev server never reloads the page when a level brings a new one.
	optimizeDeps: { include: ["pixi.js", "@box2d/core", "@box2d/particles", "idb"] },
	build: {
		// "vite build --mode tools" makes the game as tests and measurements use it: it opens any level by its address.
		outDir: mode === "production" ? "dist" : `node_modules/.${mode}`,
		target: "es2022",
		assetsInlineLimit: 0,
		chunkSizeWarningLimit: 2000,
		rolldownOptions: {
			// Cards that nobody has drawn before take longer than all the rest.
			checks: { pluginTimings: false },
			output: {
				codeSplitting: {
					// One file comes sooner than fifty: what the first screen needs, and then what every level does.
					groups: [
						{ name: "start", tags: ["$initial"], priority: 1 },
						{ name: "game", test: /\/(game\/(scripts|UIPrefabs)|content\/screens)\// },
						{ name: "scenes", test: /\/content\/(scene|kit)\/|virtual:icons\/everyday/, minShareCount: 20 },
					],
				},
			},
		},
	},
	test: {
		pool: "threads",
		silent: "passed-only",
		sequence: { sequencer: LongestFirst },
		projects: [
			{
				extends: true,
				plugins: [icons()],
				test: {
					name: "rules",
					include: ["tests/{engine,game,content,tools}/**/*.test.ts"],
					setupFiles: ["tests/support/repeatable.ts"],
					// The first test of a file may start the whole game, on a busy machine.
					testTimeout: 60_000,
					hookTimeout: 60_000,
					// Whoever loops over nothing, or asks only under a condition, has checked nothing.
					expect: { requireAssertions: true },
				},
			},
			{
				extends: true,
				plugins: [plays()],
				// All levels share one engine: a fresh start for each file would take longer than the plays. They step back
				// behind all other tests. A play that takes too long gives up by itself; a test may have several.
				test: { name: "plays", include: ["tests/plays/**/*.test.ts"], isolate: false, testTimeout: 900_000 },
			},
			{
				extends: true,
				test: {
					name: "browser",
					include: ["tests/browser/**/*.test.ts"],
					globalSetup: "tests/browser/site.ts",
					testTimeout: 120_000,
					hookTimeout: 60_000,
					// Each opens several pages at once, and real time passes in them.
					maxWorkers: 3,
					sequence: { groupOrder: 1 },
				},
			},
		],
	},
}));
