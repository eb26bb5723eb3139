"""The folder that prepare.sh has filled, as the command names it: render.py -- FOLDER loft-1"""
import os
import sys

arguments = sys.argv[sys.argv.index('--') + 1 :]
FOLDER = os.path.abspath(arguments.pop(0))
